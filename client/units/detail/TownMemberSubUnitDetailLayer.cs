/*
 * Shows the game data of one performer's avatar and lets the player page through a list of
 * avatars. InitializeOnce wires the buttons and swipes; Setup then draws everything from the
 * avatar id in Properties, and it runs again after a page step or a pick made in another view.
 * Setup also stores the performer in subUnit, which the click handlers and ShowFragments read, so
 * it has to succeed before they are used. Closing hands exitProperties back to the view that waits
 * for the result.
 */
using Korvane.Common.Equipment;
using Korvane.Town.Member.LibraryDialog;

namespace Korvane.Town.Member;

/// <summary>A performer as the game data describes them, owned or not.</summary>
public sealed class TownMemberSubUnitDetailLayer : ViewLayer<TownMemberSubUnitDetailProperties>
{
    public UnitPoster poster = null!;
    public UnitTagList tagList = null!;
    public Node goCannotEarn = null!;
    public Node earnBonusBlock = null!;
    public CommonGenesisIcon genesisIcon = null!;
    public Text earnBonusText = null!;
    public CommonPushButton earnBonusButton = null!;
    public SubUnitDetailListTab activeSkillTab = null!;
    public SubUnitDetailListTab passiveSkillTab = null!;
    public SubUnitDetailListTab linkSkillTab = null!;
    public SwipeGesture swipeGesture = null!;
    public CommonPushButton previousButton = null!;
    public CommonPushButton nextButton = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton personalItemButton = null!;
    public CommonPushButton rankingButton = null!;
    public CommonPushButton createUnitButton = null!;
    public Text fragmentText = null!;
    public CommonBadge createUnitBadge = null!;

    /// <summary>
    /// Null until the player comes back from the view "CommonOpenUnitAvatar"; from then on it
    /// reports IsCreated to whoever opened this layer.
    /// </summary>
    TownMemberSubUnitDetailExitProperties? exitProperties;
    /// <summary>
    /// Assigned only by Setup, once the avatar and its unit have been found.
    /// </summary>
    SubUnitData subUnit = null!;

    static PlayerSubUnitFragmentEntity Fragments => EntityRepository.Get<PlayerSubUnitFragmentEntity>();

    /// <summary>
    /// Looks through all the views the director holds, not just the one directly below.
    /// </summary>
    static bool IsFromOtherPlayerView =>
        ViewDirector.Views.Any(view => view.Name is "TownOtherPlayerProfile" or "TownGameEventEncoreEventRivalInformation");

    /// <summary>
    /// Worked out afresh at each read from the player's equipment, so it follows subUnit when the
    /// page changes. Null means that no such equipment was found.
    /// </summary>
    EquipmentData? PersonalEquipment => MasterDataManager.Current.Equipment.FirstOrDefault(
        EntityRepository.Get<PlayerEquipmentEntity>().Equipments.GetSubUnitPersonalEquipmentId(subUnit.Id));

    protected override void InitializeOnce()
    {
        swipeGesture.OnSwipeLeft.AddListener(() => Step(1));
        swipeGesture.OnSwipeRight.AddListener(() => Step(-1));
        nextButton.OnClickUp.AddListener(() => Step(1));
        previousButton.OnClickUp.AddListener(() => Step(-1));
        closeButton.OnClickUp.AddListener(() =>
        {
            TownBroker.Current.Publish(new LibraryDetailCloseMessage());
            CloseView(exitProperties);
        });
        personalItemButton.OnClickUp.AddListener(OpenPersonalItem);
        rankingButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownRanking", new TownRankingProperties { RankingTabType = RankingTabType.Unit, SubUnitId = subUnit.Id }));
        createUnitButton.OnClickUp.AddListener(OpenCreateUnit);
        earnBonusButton.OnClickUp.AddListener(() => ViewDirector.Push("CommonGenesisBonus"));
    }

    protected override void OnLayerAppearOnce() => Setup();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Only the fragment part is redrawn here, since the performer on show stays the same.
        if (viewName == "CommonOpenUnitAvatar")
        {
            exitProperties = new() { IsCreated = true };
            ShowFragments();
        }
        // The picked performer has to yield exactly one avatar id; otherwise the current page
        // stays. On success both the id and the list are replaced, so paging then moves through
        // the picked list.
        if (properties is not PopLinkSkillDetailProperties picked || UnitUtility.FirstAvatarIds([picked.SelectedSubUnitId]) is not [var id])
            return;
        (Properties.SubUnitAvatarId, Properties.SubUnitAvatarIds) = (id, UnitUtility.FirstAvatarIds(picked.SubUnitIds));
        Setup();
    }

    void Setup()
    {
        var avatar = MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(Properties.SubUnitAvatarId);
        // An unknown avatar, or one without a unit, closes the layer before subUnit or any part is
        // touched.
        if (avatar is not { WearableSubUnit: { } unit })
        {
            CloseViewWhenOnTop(exitProperties);
            return;
        }
        subUnit = unit;
        poster.Setup(avatar);
        tagList.Setup([unit.WeaponType.ToName(), unit.UnitType.ToName(), .. unit.Tags.Select(tag => tag.Name)]);
        goCannotEarn.SetActive(!unit.IsAwaken && !unit.IsLiteAwaken);
        earnBonusBlock.SetActive(avatar.HasEarnBonus);
        if (avatar.HasEarnBonus)
        {
            earnBonusText.Set(avatar.EarnProduceBonusPercentage);
            genesisIcon.Setup(avatar.Id);
        }
        // Reads the active flag that was set a few lines above, so it must come after that. The
        // state holds when neither the notice nor the bonus block is shown.
        Node.SetState("plain", !goCannotEarn.ActiveSelf && !avatar.HasEarnBonus);
        // A missing list compares as false, so paging needs a list of two or more.
        Node.SetState("paging", Properties.SubUnitAvatarIds?.Length > 1);
        activeSkillTab.Setup(SubUnitDetailSkills.Active(unit));
        passiveSkillTab.Setup(SubUnitDetailSkills.Passive(unit));
        linkSkillTab.Setup(SubUnitDetailSkills.Link(unit));
        personalItemButton.Node.SetActive(!Properties.IsEncoreEventPlayer);
        // Only the colour changes. The button still takes clicks, and OpenPersonalItem answers
        // them with a toast when there is nothing to open.
        personalItemButton.SetColor(PersonalEquipment is not null && !IsFromOtherPlayerView);
        ShowFragments();
    }

    void ShowFragments()
    {
        createUnitButton.IsInteractable = !Properties.IsDisableCreateUnit;
        createUnitBadge.SetActive(!Properties.IsDisableCreateUnit && Fragments.IsBadgeOn(subUnit.Id));
        fragmentText.Format(Fragments.GetFragmentPossession(subUnit.Id), subUnit.FirstAvatar?.RequiredFragment);
    }

    void Step(int step)
    {
        // Without a list, or with a current id that is not in it, the step does nothing.
        if (Properties.SubUnitAvatarIds is not { } ids || Array.IndexOf(ids, Properties.SubUnitAvatarId) is not (>= 0 and var index))
            return;
        // Wraps at both ends. With three ids, a step of -1 from index 0 gives (0 - 1 + 3) % 3 = 2,
        // and a step of 1 from index 2 gives 0. Adding the length keeps the remainder from going
        // negative.
        Properties.SubUnitAvatarId = ids[(index + step + ids.Length) % ids.Length];
        Setup();
    }

    void OpenPersonalItem()
    {
        if (IsFromOtherPlayerView)
            this.ShowLocalizedToast("TownMemberSubUnitDetailLayer-17");
        else if (PersonalEquipment is not { } keepsake)
            this.ShowLocalizedToast("TownMemberSubUnitDetailLayer-12");
        else
            ViewDirector.Push("CommonEquipmentFragmentExchange",
                new CommonEquipmentFragmentExchangeDialogProperties { EquipmentId = keepsake.Id });
    }

    void OpenCreateUnit()
    {
        // The badge itself tells whether there is something to mark as viewed, so it must be read
        // before it is hidden below.
        if (createUnitBadge.Node.ActiveSelf)
            Fragments.AddViewedOpenableSubUnitId(subUnit.Id);
        createUnitBadge.SetActive(false);
        ViewDirector.Push("TownMemberLibraryCreateUnitDialog",
            new TownMemberLibraryCreateUnitDialogProperties { DialogModel = new(subUnit.FirstAvatar!) });
    }
}
