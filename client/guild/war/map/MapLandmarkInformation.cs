/*
 * Draws one site on the map: its sign, teams, owner's bunting and the states that follow from the
 * war. Setup binds it to a model, after which messages for that site lead to Refresh, directly or
 * through UpdateCounterAttack. The counterAttack countdown doubles as state, since Refresh reads
 * IsRunning to choose between "waiting" and "playing", so it has to be set or stopped first.
 * Changes in team counts only raise a flag, which a timer clears.
 */
using SkiaSharp;
using static MasterData.GvgServerInternalStatus;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>A site's marker. Its states are on (selected), "own", "dared", "playing" and "waiting" (for the counter-attack).</summary>
public sealed class MapLandmarkInformation : Component
{
    public LandmarkSign sign = null!;
    public CommonPushButton button = null!;
    public LandmarkTeamParts teamParts = null!;
    public Graphic bunting = null!;
    public GvgCountdown counterAttack = null!;
    public Timeline changeToOwnGuildEffect = null!;
    public Timeline changeToOtherGuildEffect = null!;
    public SKColor ownColor;

    /// <summary>For the other guilds, in the order of the group.</summary>
    public List<SKColor> guildColors = [];

    public bool isMemberSelectMode;

    /// <summary>However fast the lines change, their counts are drawn only this often.</summary>
    public float countSeconds = .25f;

    MapLandmarkInformationModel? model;
    /// <summary>
    /// Set by each unit message and cleared by UpdateCounts, so a burst of messages costs one
    /// redraw per interval.
    /// </summary>
    bool areCountsStale;

    /// <summary>
    /// It is 0 until Setup has run, and Site is then null.
    /// </summary>
    public int SiteId => model?.Site.Id ?? 0;
    public bool IsEnableGuildEffect { get; set; } = true;

    GvgSite? Site => model is null ? null : War.GetSite(SiteId);

    public void Setup(MapLandmarkInformationModel shown)
    {
        // Must be set first, because SiteId and Site, which the steps below use, are derived from
        // it.
        model = shown;
        sign.Setup(shown.Site);
        Node.SetStateOf(shown.Site.SiteType);
        Node.SetState(States.On, shown.IsSelect);
        StopChangeOwnerEffects();
        UpdateCounterAttack();
    }

    /// <summary>
    /// Called on an owner change, and by the map layer to show a change that happened under another
    /// screen. Stopping both effects first keeps the two from being visible together.
    /// </summary>
    public void PlayChangeOwnerEffects()
    {
        StopChangeOwnerEffects();
        if (!IsEnableGuildEffect || isMemberSelectMode || Site is not { } site)
            return;
        var isOwn = IsOwn(site.DefenseGuildId);
        (isOwn ? SeType.GvGConquerPlayer : SeType.GvGConquerRival).Play();
        // Under another screen it is only heard.
        if (!Node.ActiveInHierarchy)
            return;
        var effect = isOwn ? changeToOwnGuildEffect : changeToOtherGuildEffect;
        effect.Node.SetActive(true);
        effect.Play();
    }

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickLandmarkMessage(model!)));
        // The message is not filtered by site: each marker reads its own model, so both the old
        // and the new selection are redrawn.
        this.OnTown<UpdateSelectLandmarkMessage>(_ => Node.SetState(States.On, model?.IsSelect == true));
        this.OnVessa<VessaReceivedChangeInternalStatusMessage>(_ => UpdateCounterAttack());
        On<VessaReceivedSuccessDeclareWarMessage>(Refresh);
        On<VessaReceivedUpdateSiteUnitsMessage>(() => areCountsStale = true);
        Timers.Every(countSeconds, UpdateCounts, Clock.Unscaled).AddTo(this);
        On<VessaReceivedResponseGetSiteOverviewMessage>(UpdateCounterAttack);
        On<VessaReceivedChangeOwnerMessage>(OnOwnerChanged);
        On<VessaReceivedFixedOwnerMessage>(OnOwnerChanged);

        // Compares the ids when the message arrives, so the subscriptions stay right if Setup
        // later binds another model.
        void On<T>(Action handle) where T : ISiteMessage => this.OnVessa<T>(message =>
        {
            if (message.SiteId == SiteId)
                handle();
        });
    }

    protected override void OnDisabled() => StopChangeOwnerEffects();

    void StopChangeOwnerEffects()
    {
        changeToOwnGuildEffect.Node.SetActive(false);
        changeToOtherGuildEffect.Node.SetActive(false);
    }

    void UpdateCounts()
    {
        if (areCountsStale)
            teamParts.Setup(SiteId);
        areCountsStale = false;
    }

    void OnOwnerChanged()
    {
        UpdateCounterAttack();
        PlayChangeOwnerEffects();
    }

    /// <summary>
    /// The countdown runs only in the conquer phase, for an open site that is preparing a
    /// counter-attack. In any other case it is stopped, and Refresh then sees the result.
    /// </summary>
    void UpdateCounterAttack()
    {
        if (War.InternalStatus == conquer && Site is { IsPreparationCounterAttack: true, IsOwnerFixed: false } site)
            counterAttack.Setup(site.CounterAttackStartAt, OnCounterAttackStart);
        else
            counterAttack.Stop();
        Refresh();
    }

    void OnCounterAttackStart()
    {
        Refresh();
        TownBroker.Current.Publish(new CounterAttackStartMessage(SiteId));
    }

    void Refresh()
    {
        if (Site is not { } site)
            return;
        var isContested = site is { AttackGuildId: not 0, IsOwnerFixed: false };
        teamParts.Setup(SiteId);
        Node.SetState("own", IsOwn(site.DefenseGuildId));
        // The pattern takes in all three statuses, so isContested is required for each of them.
        Node.SetState("dared", isContested && War.InternalStatus is declare_war or pre_conquer_processing or pre_conquer);
        Node.SetState("playing", isContested && War.InternalStatus == conquer && !counterAttack.IsRunning);
        Node.SetState("waiting", counterAttack.IsRunning);
        // The place in the group picks the colour, so a guild looks the same on each of its sites.
        // With 4 colours, place 5 takes colour 1. A defender outside the group gives -1, which
        // hides the bunting and never reaches the index.
        var place = Array.FindIndex(War.Guilds ?? [], guild => guild.guild_id == site.DefenseGuildId);
        bunting.Node.SetActive(place >= 0);
        bunting.Color = place < 0 || IsOwn(site.DefenseGuildId) ? ownColor : guildColors[place % guildColors.Count];
    }
}
