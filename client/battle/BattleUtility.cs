/*
 * Turns a battle's raw rewards into the labelled rows of the result screen.
 * GetResultRewardParameters gathers them, using the extension members for gains and sales and
 * CreateDropEquipmentGroups to merge equal drops. Numbers and names are localized on the way.
 */
namespace Korvane.Town.Battle;

public static class BattleUtility
{
    public const string NumberSeparatorKey = "number_separator";

    /// <summary>Equal pieces of equal level together, in the order in which they first dropped.</summary>
    public static List<DropEquipmentGroup> CreateDropEquipmentGroups(IEnumerable<EquipmentEquipment> dropEquipments)
    {
        List<DropEquipmentGroup> groups = [];
        foreach (var equipment in dropEquipments)
        {
            // Drops of A, B, A give two groups, A first with two pieces and B with one.
            if (groups.Find(group => group.CheckSame(equipment)) is { } same)
                same.AddEquipment(equipment);
            else
                groups.Add(new(equipment));
        }
        return groups;
    }

    /// <summary>
    /// The order here is the order of the list: money, experience, kept equipment by group,
    /// automatic sales by grade, then items.
    /// </summary>
    public static List<ResultReward.Parameter> GetResultRewardParameters(ProduceReward reward) =>
    [
        new(LocalizationText.Get("BattleResultReward-Money"), NumberSeparator(reward.Money)),
        new(LocalizationText.Get("BattleResultReward-EXP"), NumberSeparator(reward.Exp)),
        .. CreateDropEquipmentGroups(reward.drop_equipments).Select(group => Counted(group.Name, group.Count)),
        .. reward.Sales.Select(sale => new ResultReward.Parameter(
            LocalizationText.Format("BattleResultReward-Equipment", ((EquipmentGradeType)sale.grade_type).ToName()),
            LocalizationText.Format("BattleResultReward-Quantity-Sale", sale.sold_count))),
        .. reward.drop_items.Select(item => Counted(item.ItemType.ToName(item.id), item.Gain)),
    ];

    /// <summary>
    /// The localized text is the number format; the invariant culture keeps the device's own region
    /// from changing the separators.
    /// </summary>
    public static string NumberSeparator(long number) =>
        number.ToString(LocalizationText.Get(NumberSeparatorKey), System.Globalization.CultureInfo.InvariantCulture);

    extension(ProduceReward reward)
    {
        // Gains are differences between totals: money going from 500 to 800 is shown as 300.
        internal long Money => reward.after_money - reward.before_money;
        internal long Exp => reward.after_exp - reward.before_exp;

        /// <summary>The grades of which something was sold, the best first.</summary>
        internal IEnumerable<EquipmentSaleResponseInfo> Sales =>
            reward.auto_sales.Where(sale => sale.sold_count > 0).OrderByDescending(sale => sale.grade_type);
    }

    static ResultReward.Parameter Counted(string name, long count) =>
        new(name, LocalizationText.Format("BattleResultReward-Quantity", count));
}
