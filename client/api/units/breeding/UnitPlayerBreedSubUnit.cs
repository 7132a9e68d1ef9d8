/*
 * Turns a unit's raw breeding record into levels, limits, cool-down times and the cost of skipping
 * the wait. Limits come from the cool-down master table, and prices from common settings.
 */
namespace Korvane.Network.Apis;

public partial class UnitPlayerBreedSubUnit
{
    /// <summary>The level shown for a unit without a breeding record.</summary>
    public const int BreedMinLevel = 1;

    public const int DisplayBreedMaxLevel = 999;

    public int PlayerSubUnitId => id;
    public int BreedLevel => breed_level;
    public int DisplayBreedLevel => Math.Min(breed_level, DisplayBreedMaxLevel);
    public int BredCount => breeded_count;
    /// <summary>
    /// A found row is kept, so later changes to breeded_count do not alter it; a missing row is
    /// looked up again.
    /// </summary>
    public BreedCoolDownData? BreedCoolDown => field ??= CoolDownOf(breeded_count);
    /// <summary>
    /// The limit is reached when the table has no row for the next count: with rows up to 5, a
    /// count of 5 is the maximum.
    /// </summary>
    public bool IsMaxBredCount => CoolDownOf(breeded_count + 1) is null;
    public DateTimeOffset BreedCoolDownEndAt => ServerDateTime.ParseOrDefault(breeded_cooldown_end_at);
    public bool IsCoolDown => !ServerDateTime.IsValidStartAt(BreedCoolDownEndAt);
    public TimeSpan BreedCoolDownEndAtTimeSpan => IsCoolDown ? BreedCoolDownEndAt - ServerDateTime.Now : TimeSpan.Zero;

    /// <summary>The price of ending the cool-down now. Every unit of time that has begun is charged in full.</summary>
    public int CoolDownCostQuantity
    {
        get
        {
            var price = CommonSettingType.recovery_breeded_cooldown_consume_quantity_per_unit.ToValue();
            var unitSeconds = CommonSettingType.recovery_breeded_cooldown_minimum_second_unit.ToValue();
            // With a unit of 60 seconds, 61 seconds left cost two prices. A unit of zero or less
            // gives 0 instead of dividing by it.
            return unitSeconds > 0 ? price * (int)Math.Ceiling(BreedCoolDownEndAtTimeSpan.TotalSeconds / unitSeconds) : 0;
        }
    }

    static BreedCoolDownData? CoolDownOf(int count) =>
        MasterDataManager.Current.BreedCoolDown.FirstOrDefault(row => row.BreededCount == count);
}
