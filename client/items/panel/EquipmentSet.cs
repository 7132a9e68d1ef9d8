/*
 * Shows the set to which a piece belongs: its name, how many pieces are worn, and a row for each
 * effect. Setup keeps its parameter in shown, and the two buttons act on that when they are
 * clicked. Taking apart and evolving are not done here; each click either explains in a toast why
 * it is refused or pushes the dialog for it.
 */
namespace Korvane.Common.Equipment;

/// <summary>The matching set of a piece, with its effects and the ways to refit the piece and to take it apart.</summary>
public sealed class EquipmentSet : Component
{
    public Text nameText = null!;
    public Text setStatusText = null!;
    [Below] public List<EquipmentSetParameter> parameters = [];
    public CommonPushButton? disassembleButton;
    public CommonPushButton? evolveButton;

    /// <summary>
    /// Replaced only by a parameter that is not null. For a piece without a set the whole node is
    /// hidden instead, and the old value stays.
    /// </summary>
    Parameter shown = null!;

    public void Setup(Parameter? parameter)
    {
        Node.SetActive(parameter is not null);
        if (parameter is null)
            return;
        shown = parameter;
        var effects = parameter.Model.EquipmentSetEffects;
        nameText.Set(parameter.Model.EquipmentSetData?.Name);
        // The second number is the count that the last effect needs, or 0 without effects. With
        // effects at 2 and 4 pieces and 3 worn, the numbers are 3 and 4.
        setStatusText.Format(parameter.SetCountValue, effects.LastOrDefault()?.EquipmentSetCount ?? 0);
        setStatusText.Node.SetActive(parameter.DisplayType != SetStatusDisplayType.HideSetCountAndDisplayInDisabledColor);

        // Only the display by player count lets rows light up. The other two pass 0, which greys
        // every row that needs at least one piece, even where the count is still shown above.
        var wornCount = parameter.DisplayType == SetStatusDisplayType.DisplayBasedOnPlayerSetCount ? parameter.SetCountValue : 0;
        // Rows beyond the last effect get null and hide themselves, so a shorter set leaves
        // nothing behind from a longer one.
        foreach (var (index, row) in parameters.Index())
            row.Setup(effects.ElementAtOrDefault(index), wornCount);
        evolveButton?.Node.SetActive(parameter.CanEvolve);
        // This changes the colour only. The button still takes clicks, so that Disassemble can
        // give the reason.
        disassembleButton?.SetColor(parameter.IsDisassembleButtonInteractable);
    }

    protected override void OnCreated()
    {
        disassembleButton?.OnClickUp.AddListener(Disassemble);
        evolveButton?.OnClickUp.AddListener(Evolve);
    }

    void Disassemble()
    {
        // Checked before the aura, so a piece to which both apply gets the message about being
        // equipped.
        if (shown.DisableDisassembleButtonColor)
            this.ShowLocalizedToast("EquipmentCannotDisassembleBecauseEquipped");
        else if (shown.Model.IsAura)
            this.ShowLocalizedToast("EquipmentCannotDisassemleBecauseAura");
        else
        {
            ViewDirector.Current.Push("CommonEquipmentDialogDismantle",
                new CommonEquipmentDismandtleDialogProperties { PlayerEquipmentId = shown.Model.player_equipment_id });
        }
    }

    void Evolve()
    {
        // The step is looked up again at the click; a piece at its final step has none and gets
        // the toast.
        if (shown.EvolutionData is not { } step)
        {
            this.ShowLocalizedToast("EquipmentCannotTransitEvolveBecauseFinalStep");
            return;
        }
        ViewDirector.Current.Push("CommonEquipmentDialogEvolution", new CommonEquipmentEvolutionDialogProperties
        {
            SourcePlayerEquipmentId = shown.Model.player_equipment_id,
            DestinationEvolutionId = step.Id,
            EvolveDialogButtonParameterType = shown.Model.HasPersonalStatus
                ? EvolveDialogButtonParameterType.SetEquipmentWithPersonalStatus
                : EvolveDialogButtonParameterType.SetEquipment,
        });
    }

    public sealed class Parameter(EquipmentEquipment model, SetStatusDisplayType displayType)
    {
        public EquipmentEquipment Model => model;
        public SetStatusDisplayType DisplayType { get; set; } = displayType;
        public int SetCountValue { get; set; }
        public bool DisableDisassembleButtonColor { get; set; }
        public bool IsDisassembleButtonInteractable => !DisableDisassembleButtonColor && !model.IsAura;
        public bool CanEvolve => EvolutionData is not null;

        /// <summary>
        /// Finds the step that starts from the piece's present level. Null means that no step leads
        /// on from there, which also hides the evolve button through CanEvolve.
        /// </summary>
        public EquipmentEvolutionData? EvolutionData =>
            MasterDataManager.Current.EquipmentEvolution.FirstWith(step => step.BeforeEquipmentLevelId, model.equipment_level_id);
    }
}
