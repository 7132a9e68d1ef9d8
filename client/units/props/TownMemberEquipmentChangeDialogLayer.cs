/*
 * Lets the player change the prop in one slot and sends the change to the server. The first
 * appearance shows the worn prop on the left and the candidates in the selector. ShowCandidate
 * puts the chosen one on the right, and OnClickChange either sends at once or first asks about
 * inheritance. Both ways meet in Request, which calls the overridable Wear and, once that reports
 * back, marks the answer as updated and closes.
 */
using Korvane.Common.Equipment;

namespace Korvane.Town.Member;

/// <summary>Puts a prop into one slot of a performer: what is there now beside what would be.</summary>
public class TownMemberEquipmentChangeDialogLayer : ViewLayer<TownMemberEquipmentChangeDialogProperties>
{
    const string InheritConfirm = "EquipmentChangeDialogLayer-InheritConfirm";

    public CommonUniqueDialog dialog = null!;
    public EquipmentSelector selector = null!;
    public EquipmentPanel leftPanel = null!;
    public EquipmentPanel rightPanel = null!;
    public Node inheritNote = null!;
    public string inheritConfirmDialogButtonCloseKey = "dialog_button_close";

    readonly TownMemberEquipmentChangeExitProperties answer = new();
    EquipmentEquipment? sourceModel;
    EquipmentEquipment? destModel;

    /// <summary>
    /// Both sides have to agree: the worn piece as a source, and the candidate as a destination for
    /// it. An empty slot or no candidate gives false.
    /// </summary>
    bool IsInheritable => sourceModel is { InheritableAsSource: true } && destModel?.InheritableAsDestination(sourceModel) == true;

    /// <summary>What fits the slot, the most grown first.</summary>
    public static EquipmentEquipment[] CandidatesFor(TownMemberEquipmentChangeDialogProperties slot) =>
    [
        .. from piece in EntityRepository.Get<PlayerEquipmentEntity>().Equipments
        where piece.IsEquipable(
            slot.EquipableUnitType, slot.EquipmentType, slot.SelectedPlayerEquipmentId, slot.EquippedTargetIndex,
                slot.EquipmentTargetUnitId)
        orderby piece.grow_level descending, piece.AuraEffectColorType descending, piece.ScoreAtMinGrowLevel descending,
            piece.player_equipment_id descending
        select piece,
    ];

    protected override void OnLayerAppearOnce()
    {
        dialog.OnAnswer(ButtonType.Normal1, OnClickChange);
        this.OpenUntilClosed(dialog, answer);

        // Has to be set before ShowCandidate runs, as IsInheritable reads it. No match leaves it
        // null, and then nothing can be inherited.
        sourceModel = EntityRepository.Get<PlayerEquipmentEntity>().Equipments
            .FirstOrDefault(piece => piece.player_equipment_id == Properties.SelectedPlayerEquipmentId);
        if (sourceModel is null)
            leftPanel.ShowEmpty();
        else
            leftPanel.Setup(new(sourceModel, isShowUse: true, Properties.EquipmentTargetUnitId));

        var candidates = CandidatesFor(Properties);
        selector.SelectedModel = candidates.FirstOrDefault();
        selector.Setup(candidates, onCellClick: ShowCandidate);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, candidates is not []);
        if (candidates is [var first, ..])
            ShowCandidate(first);
        else
            rightPanel.ShowEmpty();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Back sends nothing and leaves the dialog open; Secondary sends with inheritance, and any
        // other button without it.
        if (properties is PopCommonDialogProperties { ViewName: InheritConfirm, ClickButtonType: not ViewButtonType.Back } confirmation)
            Request(isInheritance: confirmation.ClickButtonType == ViewButtonType.Secondary);
    }

    /// <summary>
    /// An override must call onWorn after success, since only that marks the answer and closes the
    /// dialog.
    /// </summary>
    protected virtual void Wear(EquipmentEquipment piece, bool isInheritance, Action onWorn)
    {
        var request = new UnitEquipmentOverwriteRequest
        {
            player_sub_unit_id = Properties.EquipmentTargetPlayerSubUnitId,
            is_inheritance = isInheritance,
            equipped_equipments =
                [new() { equipped_index = Properties.EquippedTargetIndex, equipped_player_equipment_id = piece.player_equipment_id }],
        };
        this.Send(request, _ => onWorn());
    }

    void ShowCandidate(EquipmentEquipment piece)
    {
        if (piece == destModel)
            return;
        destModel = piece;
        inheritNote.SetActive(IsInheritable);
        // With inheritance the panel shows a copy of the candidate put in place of the worn piece,
        // not the candidate as it is now.
        rightPanel.Setup(IsInheritable
            ? new(piece.CopyInPlaceOf(sourceModel!), SetStatusDisplayType.HideSetCountAndDisplayInDisabledColor,
                Properties.EquipmentTargetUnitId)
            : new(piece, SetStatusDisplayType.DisplayBasedOnPlayerSetCount, Properties.EquipmentTargetUnitId));
    }

    void OnClickChange()
    {
        // Null only when nothing fits the slot, since the first candidate is shown on opening.
        if (destModel is null)
            this.ShowLocalizedToast("EquipmentCannotChangeBecauseNotExists");
        else if (!IsInheritable)
            Request(isInheritance: false);
        else
        {
            // The reply comes back through OnLayerResumeFrom, which knows it by this view name.
            var question =
                Questions.Of(InheritConfirm, $"{InheritConfirm}Title", $"{InheritConfirm}Message", $"{InheritConfirm}ButtonNo", "polish");
            question.BackButton = LocalizationText.Get(inheritConfirmDialogButtonCloseKey);
            question.SecondaryButton = LocalizationText.Get($"{InheritConfirm}ButtonOk");
            ViewDirector.Push("CommonDialog", question);
        }
    }

    void Request(bool isInheritance) => Wear(destModel!, isInheritance, () =>
    {
        // Set only after success and before closing; a dialog closed without a change leaves it
        // untouched.
        answer.IsUpdated = true;
        SeType.EquipmentAttaching.Play();
        dialog.Close();
    });
}
