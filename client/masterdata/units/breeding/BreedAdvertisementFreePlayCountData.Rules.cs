namespace MasterData;

public sealed partial class BreedAdvertisementFreePlayCountData
{
    /// <summary>The free plays that a day allows at that moment.</summary>
    public static int CountAt(DateTimeOffset now) =>
        MasterDataManager.Current.BreedAdvertisementFreePlayCount.Where(row => row.StartAt <= now).MaxBy(row => row.StartAt)?.Count ?? 0;
}
