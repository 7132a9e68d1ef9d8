/*
 * Ties an item type to an asset path and the kind of asset found there; one type may need several
 * rows.
 */
namespace MasterData;

/// <summary>An asset that items of one kind need.</summary>
public sealed partial class DlcItemToDownloadAssetsData(ColumnReader row) : MasterRow(row)
{
    public const string TableName = "xls:///client_resource/*client_resource.xlsx#アイテム依存アセット";

    public ItemType ItemType { get; } = row.Enum<ItemType>();
    public string Path { get; } = row.String();
    public DlcAssetType DlcAssetType { get; } = row.Enum<DlcAssetType>();
}
