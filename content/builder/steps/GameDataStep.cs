namespace Korvane.Content;

/// <summary>The game-data pack. Its dates are relative, so each new week, season or month brings a new one.</summary>
sealed class GameDataStep : IContentStep
{
    public void Declare(ContentSet content)
    {
        var start = RelativeDate.PeriodStart(content.Today);
        var sources = Sources.Hash("content/tables", "content/texts", "content/builder/tables", HelpPages.Folder, Performers.Source);
        content.AddScrambled(
            MasterDataHelper.PackedAllDataPath,
            Product.From(() => TableSource.BuildPack(start), sources, MasterDataManager.BinaryHash, start.ToString("O")));
    }
}
