/*
 * Fills a status block: the base value, the derived values in order, and the attack range when the
 * unit's type is the one set here.
 */
namespace Pellox.Common;

/// <summary>A base parameter and the values that follow from it. The one of the unit's own type is starred and shows its attack.</summary>
public sealed class CommonStatus : Component
{
    public UnitType unitType;
    public Node? mainObject;
    public Text valueText = null!;
    public List<CommonParameter> parameters = [];
    public CommonParameter minAttackParameter = null!;
    public CommonParameter maxAttackParameter = null!;

    public void Setup(UnitType unitType, UnitBaseBattleParameter baseBattleParameter, int value, float[] values)
    {
        // Without a mainObject the block does not count as the main one, so its attack lines are
        // hidden even when the types match.
        var isMain = mainObject is not null && unitType == this.unitType;
        mainObject?.SetActive(isMain);
        valueText.Set(value);
        if (values.Length > parameters.Count)
            Log.Error($"数値のサイズ({values.Length})がUIの数({parameters.Count})より多いです");
        // Runs over the lines, not the values: surplus values are dropped after the log above, and
        // lines left without one are hidden. The cast cuts 12.9 to 12.
        foreach (var (index, parameter) in parameters.Index())
            Show(parameter, index < values.Length ? (int)values[index] : null);
        Show(minAttackParameter, isMain ? baseBattleParameter.min_attack : null);
        Show(maxAttackParameter, isMain ? baseBattleParameter.max_attack : null);
    }

    static void Show(CommonParameter line, int? value)
    {
        if (value is { } shown)
            line.Setup(shown);
        else
            line.Hide();
    }
}
