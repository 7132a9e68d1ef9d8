/*
 * Chooses advice for the guild from the war status and the sites still open, and shows it as a
 * title with a sliding message. Advice returns a title and one or more lines, and ShowNext steps
 * through them on a timer, remembering the last number in shown. SetupGuideText starts the round
 * again from the first line. The advice is worked out anew at each turn, so a change in the sites
 * shows up without a message of its own.
 */
using static MasterData.GvgServerInternalStatus;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>What the festival expects of the guild just now. Where several things apply they take turns.</summary>
public sealed class GvgStatusGuideMessage : Component
{
    public Text titleText = null!;
    public MarqueeText messageText = null!;
    public Tween slideIn = null!;
    public float turnSeconds = 6;

    /// <summary>
    /// Number of the line on screen, or 0 before the first, which is below every Line value.
    /// </summary>
    int shown;

    // The numbers are those of the texts.
    enum Title { Dares = 1, BeforeShows, Shows, BeforeDares, SeasonEnd, Watching, OtherGuild }

    /// <summary>
    /// The order matters beyond the text keys: ShowNext looks for the next higher number, so each
    /// list from Advice must be in ascending order.
    /// </summary>
    enum Line
    {
        SeasonEnd = 1, DaresLeft, AwaitShows, LineUpHosts, AwaitDares, CounterAttack, SendVisitors, SendHosts, Shows, Watching, OtherGuild,
    }

    /// <summary>
    /// Sites whose owner is not yet fixed; none while War.Sites is null.
    /// </summary>
    static IEnumerable<GvgSite> Open => (War.Sites ?? []).Where(site => !site.IsOwnerFixed);
    static IEnumerable<GvgSite> Hosted => Open.Where(site => IsOwn(site.DefenseGuildId));

    public void SetupGuideText()
    {
        Node.SetActive(War.TourStatusType != GvgTourStatusType.keep_result);
        shown = 0;
        ShowNext();
    }

    protected override void OnCreated() => Timers.Every(turnSeconds, ShowNext).AddTo(this);

    /// <summary>
    /// The first two arms come before any status, so a watcher or a member of another guild gets
    /// the same advice in every phase. A season end 30 hours away gives SeasonEnd and one 50 hours
    /// away AwaitDares, as does a missing season, because a comparison with null is false. Each
    /// list holds at least one line, which ShowNext relies on.
    /// </summary>
    static (Title, Line[])? Advice() => War.InternalStatus switch
    {
        _ when !War.IsOwnTour => (Title.Watching, [Line.Watching]),
        _ when !War.IsCurrentGuildWhenMatching => (Title.OtherGuild, [Line.OtherGuild]),
        declare_war => (Title.Dares, War.WarDeclarableCount > 0 ? [Line.DaresLeft] : BeforeShows()),
        pre_conquer => (Title.BeforeShows, BeforeShows()),
        conquer => (Title.Shows, [.. DuringShows().DefaultIfEmpty(Line.Shows)]),

        // A Sunday still lies between the last evening and the season's end.
        post_conquer when War.CurrentSeason?.EndAt < ServerDateTime.Now.AddDays(2) => (Title.SeasonEnd, [Line.SeasonEnd]),
        pre_declare_war or post_conquer => (Title.BeforeDares, [Line.AwaitDares]),
        _ => null,
    };

    static Line[] BeforeShows() => Hosted.Any() ? [Line.AwaitShows, Line.LineUpHosts] : [Line.AwaitShows];

    static IEnumerable<Line> DuringShows()
    {
        if (Hosted.Any(site => site.IsPreparationCounterAttack))
            yield return Line.CounterAttack;
        if (Open.Any(site => IsOwn(site.AttackGuildId)))
            yield return Line.SendVisitors;
        if (Hosted.Any())
            yield return Line.SendHosts;
    }

    void ShowNext()
    {
        if (EntityRepository.GetOrNull<GvgEntity>() is not { IsInitializedVessa: true } || Advice() is not var (title, lines))
            return;
        var next = (int)lines.FirstOrDefault(line => (int)line > shown, lines[0]);
        // A single line stays put instead of sliding in again at every turn.
        if (next == shown)
            return;
        shown = next;
        titleText.SetLocalizationKey($"GvgStatusGuideTitle-{(int)title}");
        messageText.Set(LocalizationText.Get($"GvgStatusGuide-{next}"));
        slideIn.PlayAnimation();
    }
}
