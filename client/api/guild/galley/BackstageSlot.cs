/*
 * Derives display values from a backstage slot's raw fields.
 */
namespace Korvane.Network.Apis;

public partial class BackstageSlot
{
    public UnitParameterType ParameterType => (UnitParameterType)parameter_type;
    /// <summary>
    /// Capped for reading only: 120 of 100 gives 100. IsMax tests the raw value and stops the
    /// hourly gain.
    /// </summary>
    public int ParameterValue => Math.Min(parameter_value, max_parameter_value);
    public bool IsAssigned => sub_unit_id != UnitConstants.EmptyUnitId;
    public bool IsMax => parameter_value >= max_parameter_value;

    public float ParameterPerHour(float flowerStandStatusUpRate, float backstageStatusUpRate) =>
        IsMax ? 0 : flowerStandStatusUpRate * backstageStatusUpRate;
}
