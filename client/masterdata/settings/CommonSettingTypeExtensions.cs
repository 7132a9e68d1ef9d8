namespace MasterData;

public static class CommonSettingTypeExtensions
{
    public static int ToValue(this CommonSettingType type) => MasterDataManager.Current.ValueOf(type);

    /// <summary>A missing setting is an error and never a number: 0 would be taken for a price or a limit.</summary>
    public static int ValueOf(this MasterDataManager tables, CommonSettingType type) =>
        tables.CommonSetting.FirstWith(row => row.SettingType, type)?.Value
        ?? throw new KeyNotFoundException($"The game data has no common setting {type}.");
}
