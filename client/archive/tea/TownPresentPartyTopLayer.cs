/*
 * Controls the tea screen: which guest is shown, which panel is visible and whether the party is
 * still open. OnLayerAppearOnce wires the buttons and sends the opening request, whose response
 * picks the remembered guest and shows the top panel. ShowMember sets the shared member field, and
 * Refresh draws the gauges and reward from it. Most buttons pass through WhileInTerm, which checks
 * the term at each click and leaves the screen by way of OnRefused once it is over.
 */
namespace Korvane.Town.PresentParty;

/// <summary>Tea on the Quay: one guest, how well the player knows them, and the presents for them. One panel shows at a time.</summary>
public sealed partial class TownPresentPartyTopLayer : ViewLayer
{
    public UITextureLoader backgroundImage = null!;
    public Text endAtText = null!;
    public Text nameText = null!;
    public Text likesText = null!;
    public PresentPartyGuest guest = null!;
    public List<PresentPartyPointGauge> pointGauges = [];
    public CommonItemTypeThumbnail maxFeatureRewardThumbnail = null!;
    public Text maxFeatureRewardText = null!;
    public Node topPanel = null!;
    public CommonPushButton memberButton = null!;
    public CommonPushButton eventButton = null!;
    public CommonLock eventLock = null!;
    public CommonPushButton tipsButton = null!;
    public CommonPushButton rewardButton = null!;
    public CommonPushButton giftButton = null!;
    public CommonPushButton closeButton = null!;

    /// <summary>
    /// Null until ShowMember runs. IsMaxRank, Refresh and the gift methods dereference it, so a
    /// guest has to be chosen before they are called.
    /// </summary>
    PresentPartyMember? member;

    public enum DisplayType { Top, Gift, RankUp }

    public DisplayType Display { get; private set; }

    static PresentPartyEntity Entity => EntityRepository.Get<PresentPartyEntity>();
    static PresentPartyData Party => Entity.OpeningPresentParty;

    /// <summary>
    /// Also false when PointToRank finds no rank.
    /// </summary>
    bool IsMaxRank => Party.PointToRank(member!.point) is { IsMaxRank: true };

    protected override void OnLayerAppearOnce()
    {
        // Close is wired without the term check, so it still works after the party has ended.
        closeButton.OnClickUp.AddListener(OnClose);
        WhileInTerm(memberButton, ChooseMember);
        WhileInTerm(giftButton, OpenGifts);
        WhileInTerm(decideButton, OnClickDecide);
        WhileInTerm(eventButton, GoToEvent);
        WhileInTerm(tipsButton, () => ViewDirector.Push(
            TipsPropertiesBase.ViewName,
            new TipsPropertiesBase { Title = LocalizationText.Get("HomeAdvTips-HeaderTitle"), Pages = Party.Tips, IsCommon = true }));
        // The properties are built at the click, so they carry the guest and points shown at that
        // moment.
        WhileInTerm(rewardButton, () => ViewDirector.Push("TownPresentPartyPointRewardDialog", new PresentPartyPointRewardProperties
        {
            PresentPartyId = Party.Id,
            PresentPartyMemberId = member!.member_id,
            TotalPoint = member.point,
        }));
        InitializeGifts();

        endAtText.Set(ServerDateTime.MoveToServerTimeZone(Party.EndAt));
        backgroundImage.Show(PathType.PresentPartyBackgroundImage, Party.Id);
        // Without a raid the button is hidden. With a raid that is still locked it stays in view,
        // but cannot be pressed and carries the lock with the rank that opens it.
        eventButton.Node.SetActive(Party.HasRaid);
        eventButton.IsInteractable = !GameMode.raid.IsLocked();
        eventLock.Node.SetActive(GameMode.raid.IsLocked());
        eventLock.Setup(PlayerRankBonusType.unlock_raid.GetTargetRank());
        this.SendFirst(new PresentPartyTopRequest { present_party_id = Party.Id }, _ => OnTopResponse(), OnRefused);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Only the member dialog's exit properties change the guest. The term is checked before
        // the assignment, so a choice made too late is neither saved nor shown. The assignment's
        // value is the id itself, which goes on to ShowMember.
        if (properties is PresentPartyMemberSelectDialogExitProperties { SelectPresentPartyMemberId: var id } && IsInTerm())
            ShowMember(PresentPartyPrefs.PresentPartyMemberId = id);
    }

    protected override void OnLayerExit() => VoiceExtensions.Stop(-1);

    void OnTopResponse()
    {
        ShowMember(PresentPartyPrefs.PresentPartyMemberId);
        Show(DisplayType.Top);
    }

    void WhileInTerm(CommonPushButton button, Action action) => button.OnClickUp.AddListener(() =>
    {
        if (IsInTerm())
            action();
    });

    /// <summary>Says so if it is not, and leaves.</summary>
    bool IsInTerm()
    {
        // The dialog depends on error data being found, but the result does not: once the term is
        // over this returns false either way, and callers stop.
        if (!Party.IsWithin && ErrorNameType.KorvanePresentPartyOutOfTermError.ToErrorData() is { } error)
            OnRefused(error);
        return Party.IsWithin;
    }

    void OnRefused(ErrorData error)
    {
        // Only the out-of-term error gets a dialog here, and dismissing it closes the view. Other
        // errors cause no action in this method.
        if (error.NameType == ErrorNameType.KorvanePresentPartyOutOfTermError)
            Party.ShowErrorDialog(error, () => CloseViewWhenOnTop());
    }

    void ChooseMember() => ViewDirector.Push(
        "TownPresentPartyMemberSelectDialog",
        new PresentPartyMemberSelectDialogProperties { SelectPresentPartyMemberId = member!.member_id });

    static void GoToEvent() => ViewDirector.Replace(
        GameEventTopProperties.ViewName,
        new GameEventTopProperties { RaidId = Party.RaidId, RaidType = Party.RaidType, RaidMode = RaidMode.multi });

    void ShowMember(int memberId)
    {
        // A remembered id that matches nobody falls back to the first member, so Members needs at
        // least one entry. The saved preference is left as it was.
        member = Entity.Members.FirstWith(one => one.member_id, memberId) ?? Entity.Members[0];
        var row = member.Member!;
        guest.Setup(row);
        nameText.Value = PresentPartyGuest.NameOf(row);
        likesText.Format(LocalizationText.Get($"unit_parameter_{row.UnitType}"), CommonSettingType.present_party_bonus_up_rate.ToValue());
        Refresh();
    }

    void Refresh()
    {
        // The reward shown is the one the last rank holds for this guest. With no ranks, or no
        // such reward, its whole parent node is hidden and the rest is skipped.
        var feature = Party.Ranks.LastOrDefault()?.FeatureReward(member!.member_id);
        pointGauges.ForEach(gauge => gauge.Refresh(Party, member!.point));
        // Only the colour changes at the top rank; OpenGifts answers the click with a toast.
        giftButton.SetColor(!IsMaxRank);
        maxFeatureRewardThumbnail.Node.Parent!.SetActive(feature is not null);
        if (feature is null)
            return;
        maxFeatureRewardThumbnail.Setup(feature);
        maxFeatureRewardThumbnail.SetEnableOverlay(IsMaxRank);
        maxFeatureRewardText.Format(feature.ItemType.ToName(feature.ItemId), feature.ItemQuantity);
    }

    /// <summary>
    /// Every change of panel goes through here, which keeps Display and the three nodes in step and
    /// silences the guest's previous line.
    /// </summary>
    void Show(DisplayType display)
    {
        Display = display;
        topPanel.SetActive(display == DisplayType.Top);
        giftPanel.SetActive(display == DisplayType.Gift);
        rankupAnimation.Node.SetActive(display == DisplayType.RankUp);
        guest.FallSilent();
    }

    void OnClose()
    {
        // Gift steps back to Top, and only Top closes the view. After a rank-up the player returns
        // to Gift to give more, unless the top rank is reached, where OpenGifts would refuse them.
        if (Display == DisplayType.Top)
            CloseView();
        else
            Show(Display == DisplayType.RankUp && !IsMaxRank ? DisplayType.Gift : DisplayType.Top);
    }
}
