/*
 * Shows the guild's yard or the search for a guild, as MyGuild.IsGuildJoined says, and fetches
 * what that side needs. Entering draws what is already known and then sends the request. For a
 * member the guild info comes first, then the facilities, and then the roll call, the rank-up or
 * the closing of the greeting. Messages on the Town's broker cause a redraw or a further request,
 * while asking and askedGuildId keep track of what has been requested.
 */
using Korvane.Tutorial;
using static Korvane.Town.Guild.GuildUtility;

namespace Korvane.Town.Guild;

/// <summary>The way into the guild: its yard for a member, and the search for one for everybody else.</summary>
public sealed class TownGuildTopLayer : ViewLayer
{
    public const string ViewName = "TownGuildTop";
    const string GuildAlreadyJoinedView = "GuildAlreadyJoinedView";

    public JoinedParts joinedParts = null!;
    public NoJoinedParts noJoinedParts = null!;
    public GuildRankUpEffect rankUpEffect = null!;
    public WalletContents purse = null!;
    public Tween purseReturn = null!;

    /// <summary>
    /// Held while a guild info request runs. RequestGuildInfo starts no second one meanwhile, and
    /// IsGreeting counts it.
    /// </summary>
    readonly Holders asking = new();
    /// <summary>
    /// The guild of the last request or answer, or -1 after a failed one. OnLayerResumeFrom
    /// compares it with the present guild.
    /// </summary>
    long askedGuildId;

    /// <summary>The roll call or a new level may still come, or the new level is on show.</summary>
    public bool IsGreeting => asking.Any || joinedParts.Fetching.Any || rankUpEffect.Node.ActiveSelf;

    public void OpenRanking() => ViewDirector.Push(
        "TownRanking",
        new TownRankingProperties { RankingTabType = RankingTabType.Guild, RankingGuildTabType = RankingGuildTabType.GuildRank });

    public void Open(string viewName) => ViewDirector.Push(viewName);

    public void GoBack() => CloseView();

    protected override void InitializeOnce()
    {
        var town = TownBroker.Current;
        this.WhileOnTop<GuildJoinResponseMessage>(town, message => OnJoinResponse(message.Response));
        this.WhileOnTop<RequestGuildInformationMessage>(town, message => RequestGuildDetail(message.GuildId));
        // A plain subscription, unlike the two above, so the redraw does not depend on this layer
        // being on top.
        town.Subscribe<GuildLeaveResponseMessage>(_ => UpdatePartsActive(isAnimationSkip: true)).AddTo(this);
        town.Subscribe<GuildCreateResponseMessage>(_ =>
        {
            purseReturn.PlayAnimation();
            UpdatePartsActive(isAnimationSkip: true);
        }).AddTo(this);
        town.Subscribe<GuildJoinFromInformationDialogMessage>(_ => UpdatePartsActive(isAnimationSkip: true)).AddTo(this);
        town.Subscribe<GuildRankUpMessage>(_ => rankUpEffect.Play()).AddTo(this);
        town.Subscribe<HideGuildRankUpMessage>(_ => OnGreeted()).AddTo(this);
        town.Subscribe<GuildAlreadyJoinedMessage>(message => Tell(message.Title, message.Message, GuildAlreadyJoinedView)).AddTo(this);
        town.Subscribe<ClickGuildContentsMessage>(message =>
        {
            if (message.ContentsType == GuildContentsType.GuildRaid)
                ViewDirector.Replace("TownGuildRaid");
        }).AddTo(this);
        purse.UpdateWallets(isActive: true, [new(ItemType.hime), new(ItemType.money)]);
    }

    protected override void OnLayerEnter()
    {
        UpdatePartsActive(isAnimationSkip: false);
        InitializeRequest();
    }

    // Whoever founded a guild meanwhile still sees the sheet's purse.
    protected override void OnLayerRestore()
    {
        if (MyGuild is { IsGuildJoined: true, IsNeedRequestGuildInfo: true })
            purseReturn.PlayAnimation();
    }

    protected override void OnLayerResume()
    {
        // Only redraws from known state; whether to ask the server again is decided in
        // OnLayerResumeFrom.
        UpdatePartsActive(isAnimationSkip: true);
        if (!MyGuild.IsGuildJoined)
            noJoinedParts.ShowCachedList();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The cases run from special to general. After an already-joined dialog the guild info is
        // asked for even if MyGuild still says otherwise. A rank-up that waited behind the roll
        // call is announced next. Otherwise a request goes out if the data is marked as stale, the
        // guild has changed (asked 12, now 15), the trees were visited, or a player without a
        // guild has no cached list.
        if (properties is PopGuildAlreadyJoinedProperties or PopCommonDialogProperties { ViewName: GuildAlreadyJoinedView })
            RequestGuildInfo();
        else if (properties is GuildLoginBonusProperties { IsGuildRankUp: true })
            TownBroker.Current.Publish(new GuildRankUpMessage());
        else if (MyGuild.IsNeedRequestGuildInfo || MyGuild.Guild.guild_id != askedGuildId || viewName == "TownFlowerStandTop"
            || !(MyGuild.IsGuildJoined || NoJoinedParts.HasCachedList))
            InitializeRequest();
    }

    /// <summary>
    /// Ends the greeting: called when the info answer brings neither roll call nor new level, or
    /// once the rank-up effect is hidden.
    /// </summary>
    static void OnGreeted() => Broker.Default.Publish(new TriggerCheckConditionsMessage());

    void UpdatePartsActive(bool isAnimationSkip)
    {
        var isJoined = MyGuild.IsGuildJoined;
        joinedParts.Node.SetActive(isJoined);
        noJoinedParts.Node.SetActive(!isJoined);
        if (!isJoined)
            return;
        // Clears the suggestions away, so that a player who later leaves the guild does not meet
        // the old list at once.
        noJoinedParts.HideScroll();
        joinedParts.SetupInformation();
        joinedParts.PlayAnimation(isAnimationSkip);
    }

    void InitializeRequest()
    {
        askedGuildId = MyGuild.Guild.guild_id;
        if (MyGuild.IsGuildJoined)
            RequestGuildInfo();
        else
            noJoinedParts.InitializeRequest();
    }

    // The rest is asked only after the answer, so that somebody who was expelled hears it once.
    void RequestGuildInfo()
    {
        if (asking.Any)
            return;
        // Read before sending, so that the callback goes by the state before the request, whatever
        // the answer changes in MyGuild.
        var hasRollCall = MyGuild.HasGuildDailyBonus;
        this.Send(
            new GuildInfoRequest(),
            response => OnGuildInfoResponse(response, hasRollCall),
            error =>
            {
                // Makes the id differ from the present guild's, so that a later resume asks again.
                askedGuildId = -1;
                TellIfPurged(error, "GuildInfo-Error-Title", "GuildInfo-MemberNotFoundError-Message");
            }).Holding(asking.Hold(this)).Holding(this.SuppressStillNotice());
    }

    void OnGuildInfoResponse(GuildInfoResponse response, bool hasRollCall)
    {
        // Another guild has other trees, and their passive skills may change the units. This also
        // holds for the first answer after a failure, when the id is -1.
        if (askedGuildId != response.guild.guild_id)
            Broker.Default.Publish(new UpdateUnitMessage(IsBlockTap: false));
        askedGuildId = response.guild.guild_id;
        // While the entrance still plays it is not skipped; once it is over, the answer does not
        // start it anew.
        UpdatePartsActive(isAnimationSkip: !joinedParts.entranceTimeline.IsPlaying);
        joinedParts.RequestFacilities(() =>
        {
            // Just one of the three follows. The roll call goes first and carries the rank-up
            // along in its properties, to be played when that view closes.
            if (hasRollCall)
                ViewDirector.Push("TownGuildLoginBonus", new GuildLoginBonusProperties { IsGuildRankUp = response.is_guild_leveled_up });
            else if (response.is_guild_leveled_up)
                TownBroker.Current.Publish(new GuildRankUpMessage());
            else
                OnGreeted();
        });
    }

    /// <summary>
    /// With the response dialog disabled, a successful join goes straight to the guild info.
    /// Otherwise the guild's name is looked up in the cached suggestions, and without a match there
    /// nothing is told.
    /// </summary>
    void OnJoinResponse(GuildJoinResponse response)
    {
        var suggestions = EntityRepository.GetOrNull<GuildListEntity>()?.Guilds;
        if (response.Request.IsDisableResponseDialog)
        {
            if (response.is_join_guild)
                RequestGuildInfo();
        }
        else if (suggestions?.FirstWith(guild => guild.guild_info.guild_id, response.guild_id_selected) is { } joined)
            TellOfJoining(joined.guild_info.name, response.is_join_guild);
    }

    void RequestGuildDetail(long guildId) => this.Send(
        new GuildDetailRequest { guild_id = guildId },
        detail => ViewDirector.Push(
            "TownGuildInformationDialog", new GuildInformationProperties { GuildDetail = detail, IsAutoCloseWhenJoined = true }),
        error =>
        {
            // A text that parses as a number may still belong to no guild; this handler has a
            // toast for that error alone.
            if (error.NameType == ErrorNameType.KorvaneGuildGuildNotFoundError)
                this.ShowLocalizedToast("guild.search.none");
        });
}
