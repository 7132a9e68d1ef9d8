/*
 * Shows a performer's token id or lite lamp, the earn level and the energy. Setup looks up the
 * earn record and keeps it, and the plus button reads it at the press to choose between a toast
 * and the level-up dialog.
 */
using Korvane.Town.ProduceEarn;

namespace Korvane.Town.Member.Top;

/// <summary>A performer's lamp, their Busking Level and their Breath. It is hidden while there is nothing to tell.</summary>
public sealed class MemberTopEarnCard : Component
{
    public Text nftIdText = null!;
    public Node liteAwakenObject = null!;
    public Node earnLvParent = null!;
    public Text earnLvValueText = null!;
    public CommonPushButton earnLvPlusButton = null!;
    public TokenEnergy tokenEnergy = null!;

    UnitPlayerEarnProduceSubUnit? earnUnit;

    /// <summary>
    /// Also true without an earn record or a level, since null runs through the whole chain. The
    /// button's listener relies on this: past the test, the record cannot be null.
    /// </summary>
    bool IsMaxEarnLevel => earnUnit?.EarnLevel?.NextEarnLevel is null;

    public void Setup(UnitPlayerSubUnit unit)
    {
        var isLiteKind = unit.Unit is { IsLiteAwaken: true };
        earnUnit = EntityRepository.Get<PlayerProduceEarnEntity>().GetSubUnitOrNull(unit.id);
        Node.SetActive(earnUnit is not null || unit.IsAwakenedOrLiteAwakened());
        // The id and the lamp exclude each other: one needs a unit that is not of the lite kind,
        // the other one that is.
        nftIdText.SetOrHide(unit.IsAwakened && !isLiteKind ? unit.character.token_id : null);
        liteAwakenObject.SetActive(unit.IsLiteAwakened && isLiteKind);
        earnLvParent.SetActive(unit.IsAwakenedOrLiteAwakened());
        tokenEnergy.Node.SetActive(earnUnit is not null);
        // Visibility is settled above, so that it is right for a unit without a record too; what
        // follows needs the record.
        if (earnUnit is null)
            return;
        tokenEnergy.Setup(earnUnit);
        earnLvValueText.Set(earnUnit.EarnLevel?.LevelToString);
        earnLvPlusButton.SetColor(!IsMaxEarnLevel);
    }

    protected override void OnCreated() => earnLvPlusButton.OnClickUp.AddListener(() =>
    {
        if (IsMaxEarnLevel)
            this.ShowLocalizedToast("TownMemberLayer-10");
        else
        {
            ViewDirector.Current
                .Push("TownMemberEarnLevelUpDialog", new TownMemberEarnLevelUpDialogProperties { PlayerSubUnitId = earnUnit!.id });
        }
    });
}
