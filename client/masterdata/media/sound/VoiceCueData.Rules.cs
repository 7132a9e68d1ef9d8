namespace MasterData;

public sealed partial class VoiceCueData
{
    /// <summary>Ids without a row are left out.</summary>
    public static string[] GetVoiceCueNames(IEnumerable<int> ids) =>
        [.. ids.Select(id => MasterDataManager.Current.VoiceCue.FirstOrDefault(id)?.CueName).OfType<string>()];
}
