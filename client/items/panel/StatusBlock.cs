/*
 * Gives the status blocks a common way to fill a fixed row of lines and to vanish when there is
 * nothing to show. Subclasses turn their data into values and pass them to Show, so an empty
 * sequence is how they hide themselves.
 */
namespace Korvane.Common.Equipment;

/// <summary>A few lines of values, hidden while it has none.</summary>
public abstract class StatusBlock : Component
{
    public List<CommonParameter> lines = [];

    protected void Show(IEnumerable<CommonParameter.Parameter> values)
    {
        // Clears what an earlier call left. After three values, a call with one would otherwise
        // leave two old lines standing.
        lines.ForEach(line => line.Hide());
        // Zip ends with the shorter side, so values beyond the last line are dropped.
        foreach (var (line, value) in lines.Zip(values))
            line.Setup(value);
        // Lines fill from the front, so the first one tells whether there was any value. The list
        // must therefore hold at least one line.
        Node.SetActive(lines[0].Node.ActiveSelf);
    }
}

public sealed class AdditionalStatus : StatusBlock
{
    /// <summary>
    /// No tag is given for the empty unit, and its main status is then not even asked for.
    /// </summary>
    public void Setup(IEnumerable<EquipmentEquipment.CustomizableParameter> attributes, int targetUnitId) =>
        Show(attributes.Select(attribute => LineOf(attribute, targetUnitId)));

    /// <summary>The attribute from which the unit's attack comes carries a tag.</summary>
    public static CommonParameter.Parameter LineOf(EquipmentEquipment.CustomizableParameter attribute, int targetUnitId) => new(
        attribute.Type.ToName(),
        attribute.Value,
        isActiveTag: targetUnitId != UnitConstants.EmptyUnitId && attribute.Type.IsMainStatus(targetUnitId),
        tagText: LocalizationText.Get("base_parameter_main"));
}

public sealed class AdditionalTotalStatus : StatusBlock
{
    public void Setup(int total) => Show(total > 0 ? [new(LocalizationText.Get("AdditionalTotalStatus-Label"), total)] : []);
}
