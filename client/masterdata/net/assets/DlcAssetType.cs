/*
 * Classes downloadable assets; ToWarehouseType translates each into an AssetType.
 */
namespace MasterData;

public enum DlcAssetType
{
    Bundle = 1,
    Scene = 2,
    Raw = 3,
    Scrambled = 4,
}
