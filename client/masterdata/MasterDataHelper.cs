namespace MasterData;

public static class MasterDataHelper
{
    public const string PackedAllDataPath = "MasterData/basic.bytes";

    public static bool IsLoaded => LoadedDataAllOrNull() is not null;

    /// <exception cref="InvalidDataException">The pack was refused; the tables are as they were.</exception>
    public static void LoadTablesAll(byte[] bytes) => MasterDataManager.ReloadBasicPackBytes(bytes);

    public static MasterDataManager? LoadedDataAllOrNull() => MasterDataManager.CurrentOrNull;
}
