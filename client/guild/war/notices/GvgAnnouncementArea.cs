/*
 * Plays queued guild war announcements on a single banner, with sign, texts and voice set for each
 * one. The active state of the timeline's object serves as the busy flag: a new message or
 * enabling starts the queue only when the banner is free, and OnUpdate moves on when a timeline
 * has ended. PlayNext pulls from GvgAnnouncementHandler until it finds one that can be shown, so
 * what waits is kept there and not here.
 */
namespace Pellox.Town.Live.Gvg;

/// <summary>The banner that plays the announcements one after another. It holds the state of their type.</summary>
public sealed class GvgAnnouncementArea : Component
{
    /// <summary>Its object is the banner, and is shown only while it plays.</summary>
    public Timeline timeline = null!;

    public LandmarkSign sign = null!;
    public Text announcementTopText = null!;
    public Text entryCountText = null!;
    public Text lastAttackText = null!;
    public CommonPushButton skipButton = null!;

    double pauseTime;

    protected override void OnCreated()
    {
        skipButton.OnClickUp.AddListener(PlayNext);
        this.WhileShown<UpdateAnnouncementMessage>(TownBroker.Current, _ =>
        {
            if (!timeline.Node.ActiveSelf)
                PlayNext();
        });
    }

    protected override void OnEnabled()
    {
        if (!timeline.Node.ActiveSelf)
            PlayNext();
    }

    protected override void OnUpdate()
    {
        if (!timeline.Node.ActiveSelf)
            return;
        // A timeline that stopped early is resumed from the last recorded time, while one that
        // stopped in its last 0.2 seconds counts as finished. With a duration of 3, a stop at 1.5
        // resumes at 1.5, but a stop at 2.9 leads to the next announcement.
        if (timeline.IsPlaying)
            pauseTime = timeline.Time;
        else if (pauseTime < timeline.Duration - .2)
            PlayFrom(pauseTime);
        else
            PlayNext();
    }

    void PlayFrom(double time)
    {
        timeline.Play();
        timeline.Time = pauseTime = time;
    }

    void PlayNext()
    {
        timeline.Node.SetActive(false);
        while (ComponentLocator.GetOrNull<GvgAnnouncementHandler>()?.Dequeue() is { } next)
        {
            // An announcement whose site cannot be found is dropped and the next one is tried. If
            // the queue runs out, the banner stays hidden.
            if (GvgUtility.War.GetSite(next.SiteId)?.Site is not { } site)
                continue;
            timeline.Node.SetActive(true);
            sign.Setup(site);
            Show(next);
            PlayFrom(0);
            return;
        }
    }

    void Show(GvgAnnouncementHandler.AnnouncementParameter announcement)
    {
        var type = announcement.AnnouncementType;
        Node.SetStateOf(type);
        announcementTopText.SetLocalizationKey($"war.news.{type}");
        entryCountText.Node.SetActive(type == AnnouncementType.Defending);
        entryCountText.Set(announcement.EntryCount);
        lastAttackText.Node.SetActive(type != AnnouncementType.Defending);
        lastAttackText.Format(GvgUtility.GuildName(announcement.GuildId) ?? "", announcement.LastAttackPlayerName);
        var voice = type switch
        {
            AnnouncementType.Defending => VoicePlayType.GvGDefending,
            AnnouncementType.DefenseFailed => VoicePlayType.GvGDefenseFailed,
            _ => VoicePlayType.GvGAttackSuccess,
        };
        voice.Play(GvgUtility.GetVoiceAllCharacterIds());
    }
}
