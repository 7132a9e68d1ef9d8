namespace Korvane.Content;

/// <summary>The game-data pack. Its dates count from today, so each new game day brings a new one.</summary>
sealed class GameDataStep : IContentStep
{
    public void Declare(ContentSet content)
    {
        var today = content.Today;
        var sources = Sources.Hash("content/tables", "content/texts", "content/builder/tables", HelpPages.Folder, SpokenLines.Source);
        content.AddScrambled(
            MasterDataHelper.PackedAllDataPath,
            Product.From(() => TableSource.BuildPack(today), sources, MasterDataManager.BinaryHash, today.ToString("O")));
    }
}
