/*
 * Shows a single set effect as a line of text with the number of pieces it needs. EquipmentSet
 * calls Setup for each of its rows, also for those without an effect, and such a row hides itself.
 */
namespace Korvane.Common.Equipment;

/// <summary>One effect of a set. It is grey until enough pieces are worn.</summary>
public sealed class EquipmentSetParameter : Component
{
    public CommonParameter parameter = null!;
    public Text setCount = null!;

    public void Setup(EquipmentSetEffectData? effect, int wornCount)
    {
        // A row is also hidden when its effect yields no line, not only when there is no effect.
        if (effect is null || LineOf(effect) is not { } line)
        {
            Node.SetActive(false);
            return;
        }
        Node.SetActive(true);
        parameter.Setup(line);
        setCount.Set(effect.EquipmentSetCount);
        // Reaching the number is enough: an effect for 4 pieces is grey at 3 and lit at 4.
        Node.SetState(States.Grey, wornCount < effect.EquipmentSetCount);
    }

    /// <summary>
    /// A resistance is stored as a fraction and shown as a percentage, so 0.15 becomes 15. A logic
    /// type without a case here is reported as a data fault.
    /// </summary>
    static CommonParameter.Parameter? LineOf(EquipmentSetEffectData effect) => effect.LogicType switch
    {
        EquipmentEffectLogicType.parameter => EquipmentPersonalStatus.LineOf(effect.TargetParameter, effect.AddType, effect.Value),
        EquipmentEffectLogicType.state_resistance =>
            new(LocalizationText.Format("ResistanceFormat", effect.ResistanceStateGroup?.Name), effect.Value * 100, "PercentageF2Format"),
        _ => DataFault.Report<CommonParameter.Parameter>($"LogicType:{effect.LogicType}に対応していません"),
    };
}
