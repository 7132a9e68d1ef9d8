/*
 * Loads one recommendation label row in column order. Only the localization key is stored; Name
 * resolves the text on each read.
 */
namespace MasterData;

/// <summary>A recommendation label of the step-up gacha.</summary>
public sealed partial class GachaViewRecommendData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///gacha/*stepup_gacha.xlsx#オススメ表示";

    public int Id { get; } = row.Int();
    public GachaRecommendType GachaRecommendType { get; } = row.Enum<GachaRecommendType>();
    /// <summary>
    /// Kept as raw text, unlike the numeric columns around it.
    /// </summary>
    public string Param { get; } = row.String();
    public string NameLocalizationKey { get; } = row.String();
    public int RecommendLevel { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
