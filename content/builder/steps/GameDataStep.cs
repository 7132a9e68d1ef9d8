namespace Korvane.Content;

/// <summary>The game-data pack. Its dates are relative, so each new week, season or month brings a new one.</summary>
sealed class GameDataStep : IContentStep
{
    public void Declare(ContentSet content)
    {
        var start = RelativeDate.PeriodStart(content.Today);
        content.AddScrambled(
            MasterDataHelper.PackedAllDataPath,
            Product.From(() => TableSource.BuildPack(start), TableSource.Key, MasterDataManager.BinaryHash, start.ToString("O")));
    }
}
