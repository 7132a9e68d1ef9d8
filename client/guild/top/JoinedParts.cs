/*
 * Draws the yard of the viewer's guild and fetches what it shows. RequestFacilities asks for the
 * trees, the galley and the members in turn, then calls SetupInformation, which redraws the cards
 * from the shared entities. Apart from that chain, a timer refreshes the pot each second and
 * UpdateTabBadge messages switch the chat badge.
 */
using Pellox.Common.Chat;
using Pellox.Town.Backstage;
using static Korvane.Town.Guild.GuildUtility;

namespace Korvane.Town.Guild;

/// <summary>The guild's yard: its page, its tree, and a card for each of its rooms.</summary>
public sealed class JoinedParts : Component
{
    public GuildInformationParts informationParts = null!;
    public Text hereText = null!;
    public CommonBadge adminBadge = null!;
    public Node goPinButton = null!;
    public Node goGuildChatBadge = null!;
    public Node goGiftBadge = null!;
    public Text giftText = null!;
    public GuildContentsCell guildRaidCell = null!;
    public Timeline entranceTimeline = null!;

    public UITextureLoader tree = null!;
    public Text treeText = null!;
    public Node goTreeBadge = null!;
    public List<CommonUnitSkeleton> mates = [];

    public Text galleyText = null!;
    public BackstageFoodGauge pot = null!;
    public List<BackstageSeatFace> seats = [];
    public Node goGalleyBadge = null!;

    public Holders Fetching { get; } = new();

    static GuildFlowerStandEntity Trees => EntityRepository.Get<GuildFlowerStandEntity>();

    public void SetupInformation()
    {
        informationParts.SetupMyGuild();
        adminBadge.SetCount(KnocksToAnswer);
        goPinButton.SetActive(MyGuild.Guild.IsAdmin || MyGuild.Guild.IsSubAdmin);
        goGiftBadge.SetActive(MyGuild.HasGift);
        giftText.SetLocalizationKey(MyGuild.HasGift ? "guild.basket.waiting" : "guild.basket.done");
        guildRaidCell.UpdateContent(new(GuildContentsType.GuildRaid));
        SetupTree();
        SetupGalley();
        SetupMates();
    }

    /// <summary>
    /// Skipping still starts the timeline and then jumps to its end, so that the yard stands as it
    /// would after the full entrance.
    /// </summary>
    public void PlayAnimation(bool isSkip)
    {
        if (!entranceTimeline.IsPlaying)
            entranceTimeline.Play();
        if (isSkip)
            entranceTimeline.Time = entranceTimeline.Duration;
    }

    /// <summary>Fetches what the cards show, one after the other, so that a failure is told once.</summary>
    public void RequestFacilities(Action done)
    {
        // Each step starts in the callback of the one before, so a failure ends the chain: nothing
        // is redrawn and done is not called.
        RequestTrees(RequestGalley);

        void RequestGalley() => this.Send(new BackstageRequest(), _ => RequestMates()).Holding(Fetching.Hold(this));

        void RequestMates() => this.Send(new GuildMembersRequest(), _ => Show()).Holding(Fetching.Hold(this));

        void Show()
        {
            SetupInformation();
            done();
            // The chat check comes last and leaves taps free, as nothing on the cards waits for
            // it.
            this.Send(new ChatCheckNewMessageRequest().ToGuild(), isBlockTap: false);
        }
    }

    public void PinNotice() =>
        OpenView("TownGuildTextField", new TownGuildTextFieldDialogProperties { TextFieldType = GuildTextFieldType.SendTweet });

    public void OpenTrees() => RequestTrees(() => OpenView("TownFlowerStandTop"));

    public void OpenChat()
    {
        Broker.Default.Publish(new OpenChatMessage(IsOpen: true, IsSelectTab: true, ChatTabType.Guild));
        goGuildChatBadge.SetActive(false);
    }

    protected override void OnCreated()
    {
        Timers.Every(1, RefreshPot).AddTo(this);
        Broker.Default.Subscribe<UpdateTabBadge>(message =>
        {
            if (message.TargetTabType == ChatTabType.Guild)
                goGuildChatBadge.SetActive(message.IsEnabled);
        }).AddTo(this);
    }

    void RefreshPot()
    {
        // The timer's ticks are passed over while the yard is not active. No request is sent here;
        // only the galley already held is read.
        if (IsActiveAndEnabled)
            pot.Refresh(BackstageUtility.Galley.IsPaused());
    }

    // The server tells of a new level only once: until it has been shown, what is known is kept.
    void RequestTrees(Action then)
    {
        // With a level-up waiting, the callback runs at once, within this call, instead of after
        // an answer; callers must be ready for both.
        if (Trees.IsLevelUp)
            then();
        else
            this.Send(new FlowerStandOverviewRequest(), _ => then()).Holding(Fetching.Hold(this));
    }

    /// <summary>In the yard stands the tree that the guild is growing.</summary>
    void SetupTree()
    {
        // While IsLeft is set no stand passes, so the picture and the text come out empty, as they
        // do with no unlocked stand.
        var planted = Trees.FlowerStands.Where(stand => !stand.is_locked && !Trees.IsLeft).ToList();
        // The first unlocked stand below its maximum, or else the last unlocked one: with A at its
        // maximum, B at level 3 and C locked it is B, and B stays once it is full too.
        var growing = planted.Find(stand => !stand.IsMaxLevel) ?? planted.LastOrDefault();
        goTreeBadge.SetActive(Trees.IsBadge || Trees.IsLevelUp);
        tree.Show(growing?.ThumbnailPath ?? "");
        treeText.Value = growing is null ? "" : treeText.GetFormatText(growing.Name, growing.Level);
    }

    void SetupGalley()
    {
        var galley = BackstageUtility.Galley;
        // Slots may be null, which counts as 0 and 0. With five slots, three of them open and two
        // of those assigned, the text gets 2 and 1.
        var open = galley.Slots?.Where(slot => slot.is_open).ToList() ?? [];
        galleyText.Format(open.Count(slot => slot.IsAssigned), open.Count(slot => !slot.IsAssigned));
        pot.Refresh(galley.IsPaused());
        goGalleyBadge.SetActive(galley.IsUpdatedUnits || galley.IsBadge());
        // Seats go by slot index, closed slots included, and a seat with no slot is set up with
        // null.
        foreach (var (index, seat) in seats.Index())
            seat.Setup(galley.Slots?.ElementAtOrDefault(index));
    }

    /// <summary>Those who have looked in today stand under the tree, the latest first, each as the performer on their card.</summary>
    void SetupMates()
    {
        // The viewer counts as here whatever their last login says; the others need a login within
        // the current game day.
        var here = MyGuild.Members
            .Where(mate => Myself.Is(mate.player_id, mate.world_id) || GameDay.Of(mate.LastLoginAt) == GameDay.Today)
            .OrderByDescending(mate => mate.LastLoginAt).ToList();
        hereText.Node.SetActive(here is not []);
        hereText.Set(here.Count);

        // The count above is of people, the figures are of distinct performers: five members of
        // whom two share an icon give the number 5 but four figures. Icons without a SubUnit row
        // are dropped, and figures left over are hidden.
        var performerIds = here.Select(mate => mate.profile_icon_id).Distinct()
            .Where(id => MasterDataManager.Current.SubUnit.FirstOrDefault(id) is not null).ToList();
        foreach (var (index, figure) in mates.Index())
        {
            figure.Node.SetActive(index < performerIds.Count);
            if (index < performerIds.Count)
                figure.Setup(performerIds[index]);
        }
    }
}
