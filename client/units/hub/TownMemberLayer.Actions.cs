/*
 * Connects the hub's buttons to the screens they open for the current performer. BindActions adds
 * the listeners, which read the current unit at the press and so need no new binding when it
 * changes. RefreshActions sets colours, locks, badges and visibility, and has to run again after
 * such a change. Most conditions are therefore tested twice: once for the look, and once at the
 * press, where a toast explains a refusal.
 */
using Korvane.Common;
using Korvane.Common.Equipment;
using Korvane.Town.Breed;

namespace Korvane.Town.Member.Top;

// The buttons that lead to other screens.
public sealed partial class TownMemberLayer
{
    public CommonPushButton trainingButton = null!;
    public CommonLock trainingLockObject = null!;
    public CommonPushButton lessonButton = null!;
    public CommonLock lessonLockObject = null!;
    public CommonPushButton breedButton = null!;
    public CommonLock breedLockObject = null!;
    public CommonPushButton upgradeButton = null!;
    public CommonBadge upgradeBadge = null!;
    public CommonPushButton awakenButton = null!;
    public CommonPushButton liteAwakenButton = null!;
    public CommonPushButton statusButton = null!;
    public CommonPushButton unitDetailButton = null!;
    public CommonPushButton archiveButton = null!;
    public CommonBadge archiveBadge = null!;
    public CommonPushButton missionButton = null!;
    public CommonBadge missionBadge = null!;

    /// <summary>Duets are announced, and not yet open.</summary>
    public bool isBreedComingSoon;

    public string comingSoonSorvineUrlGlobal = "https://korvane.example/en/duets";
    public string comingSoonSorvineUrlJapan = "https://korvane.example/ja/duets";

    /// <summary>
    /// Changes only the colour and the tag. The button still takes presses, so that its listener
    /// can say what is missing.
    /// </summary>
    static void ShowLock(CommonPushButton button, CommonLock tag, bool isLocked, int condition)
    {
        button.SetColor(!isLocked);
        tag.Node.SetActive(isLocked);
        tag.Setup(condition);
    }

    /// <summary>
    /// Takes the lock and the rank on the tag from the same bonus, so the two cannot disagree.
    /// </summary>
    static void ShowRankLock(CommonPushButton button, CommonLock tag, PlayerRankBonusType bonus) =>
        ShowLock(button, tag, bonus.IsLocked(), bonus.GetTargetRank());

    /// <summary>
    /// Meant to run once: a second call would add the listeners again, and one press would open a
    /// screen twice.
    /// </summary>
    void BindActions()
    {
        trainingButton.OnClickUp.AddListener(() =>
            FromRank(PlayerRankBonusType.unlock_training, () => Open<TownMemberTrainingDialogProperties>("TownMemberTrainingDialog")));
        lessonButton.OnClickUp.AddListener(() => FromRank(PlayerRankBonusType.unlock_lesson, RequestLessonTop));
        breedButton.OnClickUp.AddListener(OpenBreed);
        upgradeButton.OnClickUp.AddListener(OpenUpgrade);
        awakenButton.OnClickUp.AddListener(() => Open("TownMemberAwakenedDialog", new TownMemberAwakenedDialogProperties()));
        liteAwakenButton.OnClickUp.AddListener(() =>
            Open("TownMemberAwakenedDialog", new TownMemberAwakenedDialogProperties { IsLiteAwaken = true }));
        // Detail screens are pushed directly because their properties name the unit in different
        // ways: by owned copy, avatar, character or kind. The growth dialogs share one property
        // and go through Open.
        statusButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownMemberStatusDetail", new TownMemberStatusDetailProperties { PlayerSubUnitId = CurrentUnit.id }));
        unitDetailButton.OnClickUp.AddListener(() => ViewDirector.Push(
            "TownMemberSubUnitDetail", new TownMemberSubUnitDetailProperties { SubUnitAvatarId = CurrentUnit.character.avatar_id }));
        archiveButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownArchiveMember", new TownArchiveMemberProperties { CharacterId = CurrentUnit.character.character_id }));
        missionButton.OnClickUp.AddListener(() =>
            ViewDirector.Push("TownMemberMissionDialog", new TownMemberMissionDialogProperties { UnitId = CurrentUnit.character.unit_id }));
    }

    /// <summary>
    /// Reads the current unit and the repositories afresh, so it also serves after a growth step on
    /// the same unit.
    /// </summary>
    void RefreshActions()
    {
        var (unit, character) = (CurrentUnit, CurrentUnit.character);
        ShowRankLock(trainingButton, trainingLockObject, PlayerRankBonusType.unlock_training);
        ShowRankLock(lessonButton, lessonLockObject, PlayerRankBonusType.unlock_lesson);
        // Either reason greys the button and shows the tag; OpenBreed tells the two apart at the
        // press.
        ShowLock(breedButton, breedLockObject, character.IsLockedBreed || isBreedComingSoon,
            CommonSettingType.unit_breed_breakthrough_count.ToValue());
        // The same test as in OpenUpgrade, so a change to one must be made in the other. The badge
        // below asks a different question: whether the repository counts this unit as upgradable.
        upgradeButton.SetColor(unit.SubUnitAvatar?.GetNextSubUnitAvatar() is not null);
        upgradeBadge.SetActive(EntityRepository.Get<PlayerUnitEntity>().IsUpgradableSubUnit(unit.id));
        // IsLiteAwaken on the game data is the kind of unit, while IsAwakened and IsLiteAwakened
        // tell what this copy has reached. The kind is false here and true in the next line, so at
        // most one button shows. Without game data neither pattern matches, and both are hidden.
        awakenButton.Node.SetActive(unit is { Unit: { IsAwaken: true, IsLiteAwaken: false }, IsAwakened: false });
        liteAwakenButton.Node.SetActive(unit is { Unit.IsLiteAwaken: true, IsLiteAwakened: false });
        // Disabled outright and not just greyed, since its listener opens the archive without a
        // test. A missing character counts as not open.
        archiveButton.IsInteractable = character.Character is { IsOpenArchive: true };
        // Comes from the icon model, which gives false when its badges are turned off.
        archiveBadge.SetActive(Current.IsArchiveBadge);
        missionBadge.SetActive(EntityRepository.Get<PlayerSubUnitMissionEntity>().IsBadge(character.unit_id));
    }

    /// <summary>
    /// For dialogs that need nothing beyond the unit's id; those with further settings pass their
    /// own properties.
    /// </summary>
    void Open<T>(string viewName) where T : GrowthProperties, new() => Open(viewName, new T());

    /// <summary>
    /// Fills in the unit's id for all growth dialogs, overwriting any that the caller set.
    /// </summary>
    void Open(string viewName, GrowthProperties properties)
    {
        properties.PlayerSubUnitId = CurrentUnit.id;
        ViewDirector.Push(viewName, properties);
    }

    /// <summary>
    /// Tests the rank at the press, so a rank gained since the last refresh counts at once.
    /// </summary>
    void FromRank(PlayerRankBonusType bonus, Action open)
    {
        if (bonus.IsLocked())
            this.ShowLocalizationFormatToast("UnlockedPlayerRankFormat", bonus.GetTargetRank());
        else
            open();
    }

    void OpenBreed()
    {
        // Comes before the unit's own lock, so even a locked unit leads to the announcement and
        // not to a toast about breakthroughs.
        if (isBreedComingSoon)
        {
            // The region chooses the site: world_wide takes the global address, and any other
            // region the Japanese one.
            ViewDirector.Push("CommonComingSoonDialog", new CommonComingSoonDialogProperties
            {
                TitleTextLocalizationKey = "CommonComingSoonDialogLayer-Title-Sorvine",
                LabelTextLocalizationKey = "CommonComingSoonDialogLayer-Label-Sorvine",
                OfficialSiteUrl = Locale.Current.Region == ApplicationRegion.world_wide
                    ? comingSoonSorvineUrlGlobal
                    : comingSoonSorvineUrlJapan,
            });
        }
        else if (CurrentUnit.character.IsLockedBreed)
            this.ShowLocalizationFormatToast("TownMemberLayer-08", CommonSettingType.unit_breed_breakthrough_count.ToValue());
        else
            ViewDirector.Push("TownBreed", new TownBreedProperties { BasePlayerSubUnitId = CurrentUnit.id });
    }

    void OpenUpgrade()
    {
        // No next avatar means that there is nothing to upgrade to, so the dialog is not opened.
        if (CurrentUnit.SubUnitAvatar?.GetNextSubUnitAvatar() is null)
            this.ShowLocalizedToast("TownMemberLayer-07");
        else
            Open<TownMemberUpgradeDialogProperties>("TownMemberUpgradeDialog");
    }

    void OpenSkills(SkillIcon.Type clicked) =>
        ViewDirector.Push("TownMemberSkillDialog", MemberSkillProperties.OfOwn(CurrentUnit, clicked));

    /// <summary>
    /// Has three outcomes: a filled slot opens the dialog for its equipment, an empty but opened
    /// slot leads to the choice of equipment, and a closed slot only gives a toast.
    /// </summary>
    void OpenSlot(EquipmentSelectedMessage message)
    {
        // An index without a slot in the unit's team place is ignored without a word.
        if (Current.TeamUnit.GetEquipment(message.EquippedIndex) is not { } slot)
            return;
        // The model in the message decides whether the slot is filled, and this comes first, so
        // IsOpened matters only for an empty one.
        if (message.Model is not null)
            ViewDirector.Push("CommonEquipmentDialog", CommonEquipmentDialogProperties.ForUnit(CurrentUnit.id, slot));
        else if (slot.IsOpened)
            ViewDirector.Push("TownMemberEquipmentChangeDialog", TownMemberEquipmentChangeDialogProperties.For(CurrentUnit, slot));
        else
            this.ShowLocalizedToast("TownMemberLayer-09");
    }
}
