namespace MasterData;

/// <summary>One experience bonus step.</summary>
public sealed partial class GenesisBonusData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///genesis_bonus/*genesis_bonus.xlsx#ジェネシス数効果";

    public int Id { get; } = row.Int();
    public int GenesisCount { get; } = row.Int();

    /// <summary>Experience bonus of the step as a fraction (0.05 = 5 %).</summary>
    public float ExpBonus { get; } = row.Float();

    string IMasterData.TableName => TableName;
}
