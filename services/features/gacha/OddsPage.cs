/*
 * Turns the lots that Lot.AllOf gives for a player into text in that player's language. Of writes
 * a full page for every audition of a menu, with a table of the usual odds and one for each
 * promise; Summary gives just two lines. Of gathers its text in a shared builder, so an instance
 * is good for one page: a second call would repeat the first.
 */
using System.Text;

namespace Korvane.Services;

/// <summary>Writes the odds out, in the markup of the announcements.</summary>
sealed class OddsPage(Call call)
{
    readonly Player player = call.Player;
    readonly StringBuilder page = new();

    /// <summary>The two figures that stand beside the stage: a line each, with a tab after the name.</summary>
    public string Summary(Lot[] lots)
    {
        string Line(string name, Func<Lot, bool> counts) => $"{name}\t{Percent(lots.Where(counts).Sum(lot => lot.Percent))}";
        string Frame(AvatarRarity frame) => Line(player.Reads($"gacha.frame.{frame}"), lot => lot.Frame == frame);

        // A featured performer counts in their frame's line too: one of frame ur at 1 percent,
        // beside others at 2 together, gives lines of 1 and 3.
        return Array.Find(lots, lot => lot.IsFeatured) is { } star
            ? $"{Line(player.NameOf(star.Prize), lot => lot.IsFeatured)}\n{Frame(AvatarRarity.ur)}"
            : $"{Frame(AvatarRarity.ur)}\n{Frame(AvatarRarity.ssr)}";
    }

    /// <summary>Those of all auditions that stand side by side with this one.</summary>
    public string Of(Audition asked, int lineup = 1)
    {
        foreach (var audition in Audition.All.Where(audition => audition.MenuId == asked.MenuId))
        {
            var lots = Lot.AllOf(audition, audition.FeaturedIn(lineup), call);
            // With steps, only the promise of the player's present step is written out, not those
            // of the whole round.
            var offers = audition.HasSteps ? [new AuditionBill(audition, call).Step] : audition.Offers;
            page.Append($"<h2>{player.Reads(audition.NameKey)}</h2>");
            AddTable(lots);
            foreach (var offer in offers.Where(offer => offer.Promise != Promise.None))
            {
                page.Append($"<p>{player.Reads($"gacha.odds.promise.{offer.Promise}", offer.Calls)}</p>");
                // Lots of 3 and 12 percent that keep the promise become 20 and 80 here, the odds
                // of a last call that must keep it.
                AddTable(Lot.Keeping(offer.Promise, lots));
            }
            if (audition.Boxes is [_, ..])
                page.Append($"<p>{player.Reads("gacha.odds.boxes")}</p>");
        }
        return page.ToString();
    }

    void AddTable(Lot[] lots)
    {
        page.Append("<table>");
        AddRow("th", player.Reads("gacha.odds.what"), player.Reads("gacha.odds.each"), player.Reads("gacha.odds.together"));
        // Performers who are not featured share a row per frame. The first one's percent can stand
        // for each, since Lot splits a frame evenly: 2 percent among 4 performers is 0.5 each.
        // Other lots are their own key.
        foreach (var alike in lots.GroupBy(lot => lot.IsPerformer && !lot.IsFeatured ? lot.Frame : (object)lot))
            AddRow("td", Describe([.. alike]), Percent(alike.First().Percent), Percent(alike.Sum(lot => lot.Percent)));
        page.Append("</table>");
    }

    string Describe(Lot[] alike)
    {
        var names = string.Join(player.Reads("gacha.odds.comma"), alike.Select(lot => player.NameOf(lot.Prize)));
        // Without a frame the lot is no performer, so its quantity is told in place of a heading.
        if (alike[0].Frame is not { } frame)
            return player.Reads("gacha.odds.goods", names, alike[0].Prize.Quantity);
        var heading = player.Reads(alike[0].IsFeatured ? "gacha_pickup_member" : $"gacha.frame.{frame}");
        return $"<span class=\"txt-bold\">{heading}</span><br>{names}";
    }

    string Percent(double percent) => player.Reads("gacha.odds.percent", percent);

    void AddRow(string cell, string what, string each, string together) => page.Append(
        $"<tr><{cell} align=\"left\">{what}</{cell}>"
        + $"<{cell} align=\"right\">{each}</{cell}><{cell} align=\"right\">{together}</{cell}></tr>");
}
