/*
 * Lists the posters that the client shows, each with its dates, picture and text in the player's
 * language. Most come from the Banners sheet, read once, and are dated anew at each call from the
 * season's start or the player's own dates. List joins those for everybody with two shopping
 * posters that Shifts makes from the clock. Personal ones come only from calling Banners with
 * isPersonal set.
 */
namespace Korvane.Services;

/// <summary>The posters beside the menu.</summary>
static class BannerHandlers
{
    /// <summary>
    /// The first day is day 0, so day 13 is the last with a poster.
    /// </summary>
    const int DaysOfWelcome = 14;
    /// <summary>
    /// Sheet posters with an Id from 1 to 99 keep clear of the ids 100 and 101 used by Shifts, and
    /// their priority, 97 for Id 3, stays below the market's.
    /// </summary>
    const int MarketId = 100;

    static readonly List<Sheet.Line> Posters = Sheets.Read("Banners");

    public static GlobalMenuListResponse List(GlobalMenuListRequest request, Call call) => new()
    {
        event_news = [.. Banners(call, isPersonal: false), .. Shifts(call)],
        guild_member_details = call.MemberDetails(),
    };

    /// <summary>Those for newcomers and returners, or else those for everybody.</summary>
    public static GlobalMenuEventNews[] Banners(Call call, bool isPersonal)
    {
        var (player, now) = (call.Player, call.Now);
        // The first switch lets a comeback line through only if ReturnedAt has a value, which the
        // second one relies on. Any other word in For means everybody, but raid posters wait until
        // the player sees events.
        return [..
            from line in Posters
            where line["For"] switch
            {
                "beginner" => isPersonal && now.DaysSince(player.StartedAt) < DaysOfWelcome,
                "comeback" => isPersonal && player.ReturnedAt is { } at && now.DaysSince(at) < DaysOfWelcome,
                _ => !isPersonal && (player.SeesEvents || line["Type"] != nameof(BannerType.raid_event)),
            }
            let start = line["For"] switch
            {
                "beginner" => player.StartedAt.DayStart,
                "comeback" => player.ReturnedAt!.Value.DayStart,
                _ => Season.CurrentStart.AddDays(line.Whole("FromDay")),
            }
            select new GlobalMenuEventNews
            {
                id = line.Whole("Id"),
                priority = MarketId - line.Whole("Id"),
                banner_type = (int)Enum.Parse<BannerType>(line["Type"]),
                banner_tag_type = (int)Enum.Parse<EventTagType>(line["Tag"]),
                start_at = start.ToISOString(),
                end_at = start.EndOfDays(line.Whole("Days")).ToISOString(),
                param1 = line["Param1"],
                param2 = line["Param2"],
                is_display_in_closed = line["WhileClosed"] != "",
                banner_resource_name = line["Picture"],
                resource_url = call.UrlOf($"Textures/Banner/{line["Picture"]}.image"),
                text = line.Words("Text").In(player.Language),
            }];
    }

    /// <summary>Somebody else goes shopping every quarter of an hour, so one poster is always about to end and one to begin.</summary>
    static IEnumerable<GlobalMenuEventNews> Shifts(Call call)
    {
        var quarter = TimeSpan.FromMinutes(15);
        // Whole quarters since the day began. With a day that starts at 05:00, 10:20 is in quarter
        // 21, so the posters start at 10:15 and 10:30.
        var current = (int)((call.Now - call.Now.DayStart) / quarter);
        return
            from shift in Enumerable.Range(current, 2)
            let start = call.Now.DayStart + quarter * shift
            let picture = shift % 2 == 0 ? "8" : "12"
            select new GlobalMenuEventNews
            {
                // Neighbouring shifts differ in parity, so the two never share an id, and a shift
                // keeps its id when it moves from next to current: 22 has 100 both times.
                id = MarketId + shift % 2,
                priority = MarketId,
                banner_type = (int)BannerType.shop,
                banner_tag_type = (int)EventTagType.no_setting,
                start_at = start.ToISOString(),
                end_at = (start + quarter).AddSeconds(-1).ToISOString(),
                banner_resource_name = picture,
                resource_url = call.UrlOf($"Textures/Banner/{picture}.image"),
                text = new Words("Shopping at Gillgate", "うろこ市場で、買い物中").In(call.Player.Language),
            };
    }
}
