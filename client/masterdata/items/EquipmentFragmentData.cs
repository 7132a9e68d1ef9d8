/*
 * Carries what one fragment kind needs and which equipment it leads to, read column by column in
 * declaration order.
 */
namespace MasterData;

/// <summary>One kind of equipment fragment.</summary>
public sealed partial class EquipmentFragmentData(ColumnReader row) : MasterRow(row), IMasterData
{
    public const string TableName = "xls:///equipment/*equipment.xlsx#装備欠片";

    public int Id { get; } = row.Int();
    /// <summary>
    /// The backing field holds the key, not the text; each read asks Tables.ObjectText for it.
    /// </summary>
    public string Name { get => Tables.ObjectText(field); } = row.TextKey();
    public string Text { get => Tables.ObjectText(field); } = row.TextKey();
    public int NecessaryNumber { get; } = row.Int();
    public int NecessaryMoney { get; } = row.Int();
    public int DestinationEquipmentId { get; } = row.Int();
    public int ThumbnailId { get; } = row.Int();
    public int ExchangeGroupId { get; } = row.Int();

    string IMasterData.TableName => TableName;
}
