/*
 * Checks that delivered game data replaces the built-in texts and decides the order of downloads.
 * Tables are given to GameData.Use as text with semicolons, the first line naming the columns.
 */
using Korvane.Tour;
using Thandry.Services.Assets;

namespace Korvane.Tests;

public class DeliveredGameDataTests : ContentTest
{
    [Fact]
    public void TheShippedTextsSpeakUntilThePackIsLoaded()
    {
        Assert.Equal("Close", LocalizationText.Get("dialog_button_close"));

        GameData.Use(("texts", "key;en;ja\ndialog_button_close;Shut;しめる"));

        Assert.Equal("Shut", LocalizationText.Get("dialog_button_close"));
    }

    [Fact]
    public void DownloadsGoByPriorityAndEachFileOnce()
    {
        // The index comes first, because the "*" rows are resolved against the files that it
        // lists.
        Indexer.LoadJson(Path.Combine(BuiltContent.ServerFolder, ContentNames.IndexPrefix, BuiltContent.Ensure().Version));
        var rows = GameData.Use(("DlcRequired", $"""
            Path;DlcAssetType;DlcRequiredTimingType;Priority
            *;Scrambled;Boot;0
            Agreement_v1_en.txt;Scrambled;Boot;5
            {MasterDataHelper.PackedAllDataPath};Scrambled;Boot;9
            *;Raw;Title;20
            """)).DlcRequired;

        var files = rows.ToDownloadInfoList(DlcRequiredTimingType.Boot);

        // The named files also match "*", but take the priority of their own row. The Title row
        // with 20 is left out of the Boot list.
        Assert.Equal([9, 5, 0], files.Take(3).Select(file => file.Priority));
        Assert.Equal(Indexer.GetDownloadInfoList("*", AssetType.ScrambledAsset).Length, files.Length);
    }
}
