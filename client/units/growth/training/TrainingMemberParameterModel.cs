/*
 * Holds four parameters as one value, which serves for a unit's totals, for its limits and for the
 * difference between two of them. The operators work parameter by parameter and return a new
 * value, and the tests for loss and for reached limits are built on that subtraction.
 */
namespace Korvane.Town.Member.Training;

/// <summary>The four parameters of a unit, or a change of them.</summary>
public readonly record struct TrainingMemberParameterModel(
    UnitType UnitType, int Strength = 0, int Agility = 0, int Intelligence = 0, int Vitality = 0)
{
    public const int Count = 4;

    public TrainingMemberParameterModel(UnitType unitType, UnitTrainingStatus status)
        : this(unitType, status.strength, status.agility, status.intelligence, status.vitality) { }

    /// <summary>The parameter of the unit's type counts twice, vitality one and a half times. Rounded down, below 0 too.</summary>
    public int TrainingValue => (int)MathF.Floor(WeightedSum + Vitality * 1.5f);

    public bool HasLoss => Strength < 0 || Agility < 0 || Intelligence < 0 || Vitality < 0;

    int WeightedSum
    {
        get
        {
            // The type's number less one is used as an index, so this relies on strength, agility
            // and intelligence being numbered 1 to 3. A strength unit with 10, 20, 30 and vitality
            // 5 gives 60 + 10 = 70, and a training value of 77 after 7.5 is added and rounded
            // down.
            if (UnitType is UnitType.strength or UnitType.agility or UnitType.intelligence)
                return Strength + Agility + Intelligence + this[(int)UnitType - 1];
            Log.ErrorOnce("UnitTypeの指定がありません。");
            return 0;
        }
    }

    /// <summary>
    /// An index outside 0 to 2 gives vitality and does not throw.
    /// </summary>
    public int this[int index] => index switch { 0 => Strength, 1 => Agility, 2 => Intelligence, _ => Vitality };

    public static TrainingMemberParameterModel operator +(TrainingMemberParameterModel a, TrainingMemberParameterModel b) =>
        new(a.UnitType, a.Strength + b.Strength, a.Agility + b.Agility, a.Intelligence + b.Intelligence, a.Vitality + b.Vitality);

    public static TrainingMemberParameterModel operator -(TrainingMemberParameterModel a, TrainingMemberParameterModel b) =>
        new(a.UnitType, a.Strength - b.Strength, a.Agility - b.Agility, a.Intelligence - b.Intelligence, a.Vitality - b.Vitality);

    /// <summary>
    /// Equal counts as reached, but one parameter below its limit is enough to fail.
    /// </summary>
    public bool Reaches(TrainingMemberParameterModel limits) => !(this - limits).HasLoss;
}
