/*
 * Tests the way of content from ContentBuilder through the local server into the client's cache
 * and back out of it. The class is its own content step and version resolver: Publish builds what
 * Declare lists, and Restart gives a fresh client that asks this class for the version. Most tests
 * then call DownloadEverything and compare Requests, which holds the paths asked of the server,
 * with CachedFiles, which holds what lies on disk.
 */
using Korvane.Content;
using Korvane.Tour;
using Thandry.Services.Assets;

namespace Korvane.Tests;

/// <summary>From the content builder through the content server into the cache, and out of it again.</summary>
public sealed class DeliveryTests : ServicesTest, IContentStep, IIndexVersionResolver
{
    /// <summary>
    /// The cast keeps the low byte, so index 9 gives 279 - 256 = 23. The bytes differ from their
    /// neighbours, which lets a shifted or cut file show up in a comparison.
    /// </summary>
    static readonly byte[] Movie = [.. Enumerable.Range(0, 3_000_000).Select(i => (byte)(i * 31))];

    /// <summary>
    /// A test changes this and publishes again to get a version in which a single bundle differs.
    /// </summary>
    string greeting = "hello";

    /// <summary>
    /// xUnit makes a new instance for each test case, so each one begins with published content and
    /// a restarted client.
    /// </summary>
    public DeliveryTests()
    {
        Publish();
        Restart();
    }

    string? IIndexVersionResolver.Version => Services.Content.Version;
    string IIndexVersionResolver.HostingURL => Services.Url + "/";

    static string[] CachedFiles => Directory.GetFiles(Indexer.DataPrefixPath, "*", SearchOption.AllDirectories);

    [Fact]
    public void ASecondStartDownloadsNothingAndANewVersionOnlyWhatChanged()
    {
        DownloadEverything();
        // The index, three bundles (Town, Common and Props), the movie and the scrambled table
        // make six.
        Assert.Equal(6, Requests.Count);
        Assert.Equal(Movie, File.ReadAllBytes(RawAsset.GetRealPath("Movies/title.webp")));
        Assert.Equal("tables"u8, ScrambledAsset.ReadBytesWithResolvePath("MasterData/basic.bytes"));

        Restart();
        DownloadEverything();
        // Not even the index is asked for again while the version stays the same.
        Assert.Empty(Requests);

        greeting = "hullo";
        Publish();
        Restart();
        DownloadEverything();
        // The paths begin with a slash, so piece 0 is empty and piece 3 is the third folder. Just
        // the new index and the greeting's bundle are fetched; the names it depends on have not
        // changed.
        Assert.Equal(["indexes", "bundles"], Requests.Select(path => path.Split('/')[3]));
        Assert.Equal("hullo", Load("Texts/Town/greeting"));
        // Still six, so the replaced index and bundle have been cleaned away.
        Assert.Equal(6, CachedFiles.Length);
    }

    /// <summary>
    /// The number after the colon is how often the fault strikes. Refused connections and status
    /// 500 are outlasted, giving 4 failures + 1 success = 5 tries. Broken content and 404 end after
    /// three tries, so broken:2 just gets through on the last one.
    /// </summary>
    [Theory]
    [InlineData("*/raws/*=refused:4", 5, true)]
    [InlineData("*/raws/*=500:4", 5, true)]
    [InlineData("*/raws/*=broken:2", 3, true)]
    [InlineData("*/raws/*=broken", 3, false)]
    [InlineData("*/raws/*=404", 3, false)]
    public void TroubleIsSatOutButARefusalIsTriedThreeTimes(string fault, int tries, bool arrives)
    {
        Finish(Indexer.Ready());
        Requests.Clear();
        Services.Faults.Add(fault);
        List<string?> told = [];

        // Asks twice for the same file: both callbacks have to be told, yet the tries below are
        // those of one download. On failure File.Exists gives false, for a null path too.
        RawAsset.DownloadIfNeeded("Movies/title.webp", told.Add);
        Finish(RawAsset.DownloadIfNeeded("Movies/title.webp", told.Add));

        Assert.Equal(tries, Requests.Count);
        Assert.Equal([arrives, arrives], told.Select(File.Exists));
        Assert.Equal(arrives ? 2 : 1, CachedFiles.Length);
        Assert.Equal(arrives, TakeErrors() is []);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void DamagedFilesOfTheCacheAreFetchedAgain(bool isCutOff)
    {
        DownloadEverything();
        // Zeros at full length leave the size right and the content wrong; half the length makes
        // the size wrong as well. The index is among the damaged files.
        foreach (var file in CachedFiles)
            File.WriteAllBytes(file, new byte[new FileInfo(file).Length / (isCutOff ? 2 : 1)]);

        Restart();

        Assert.Equal("hello", Load("DlcAssets/Texts/Town/greeting.txt"));
        Assert.Equal("tables"u8, Finish(ScrambledAsset.ReadBytesAsync("MasterData/basic.bytes")).Result!);
        // The unreadable index is the one error reported; the other files are replaced without
        // any.
        Assert.Contains("cant decode as json", Assert.Single(TakeErrors()).Message);
    }

    [Fact]
    public void AKillDuringADownloadLeavesACacheThatWorks()
    {
        Finish(Indexer.Ready());
        Downloader.SlowMode();
        var download = Indexer.Download(Assert.Single(Indexer.GetDownloadInfoList("Movies/*", AssetType.RawAsset)));
        // Waits until some bytes have arrived, so that the restart hits a download that is really
        // under way.
        Assert.True(SpinWait.SpinUntil(() => download.Progress > 0, TimeSpan.FromSeconds(30)));
        var leftover = download.DataPath + ".tmp70000";
        File.WriteAllBytes(leftover, Movie[..1000]);

        Restart();
        // Lets background work of the stopped client end before the cache is filled and counted.
        RunUntil(() => Job.InBackground == 0);
        DownloadEverything();

        Assert.Equal(Movie, File.ReadAllBytes(RawAsset.GetRealPath("Movies/title.webp")));
        Assert.Equal(6, CachedFiles.Length);
    }

    [Fact]
    public void WaitingFilesGoByPriority()
    {
        Finish(Indexer.Ready());
        Requests.Clear();
        Downloader.MaxParallels = 1;
        var files = Indexer.GetNotExistDownloadInfoList();
        Services.Faults.Add("*=500:1");
        files[0].Priority = 9;
        files[^1].Priority = 5;

        Finish(Downloader.Create(files.Select(Indexer.Download)));

        // With one download at a time the order is fixed. File 0 has priority 9, fails once and is
        // retried before the others; then comes the last file, 4, with priority 5, and the rest
        // follow in list order.
        int[] order = [0, 0, 4, 1, 2, 3];
        Assert.Equal(order.Select(index => "/" + files[index].DownloadPath), Requests);
    }

    [Fact]
    public void BundlesComeWithTheirDependenciesAndGoWhenIdle()
    {
        Assert.Equal("hello", Load("Texts/Town/greeting"));
        Assert.Equal(2, AssetBundleSpawner.OpenBundleNames.Count());
        Headless.Run(9);
        // Uses the shared bundle again, so its idle time starts anew while that of the greeting's
        // bundle runs on through both calls of Run.
        Load("Texts/Common/names");
        Headless.Run(2);
        Assert.StartsWith("texts_common_", Assert.Single(AssetBundleSpawner.OpenBundleNames));
        AssetBundleSpawner.ClearBundleCache();
        Headless.Step();
        Assert.Empty(AssetBundleSpawner.OpenBundleNames);

        Assert.Null(Load("Texts/nothing"));
        Assert.StartsWith("load failed: ", Assert.Single(TakeErrors()).Message);
    }

    [Fact]
    public void ATemplateIsSpawnedUnlessItsParentHasGone()
    {
        BuiltContent.Ensure();
        Node kept = new("kept"), gone = new("gone");
        List<Node> spawned = [];

        var lost = AssetBundleSpawner.SpawnAsync("Props/Lamp", gone, spawned.Add);
        // The parent goes while the spawn is still pending, so that spawn must end in an error
        // without calling spawned.Add.
        gone.Destroy();
        Finish(AssetBundleSpawner.SpawnAsync("DlcAssets/Props/Lamp", kept, spawned.Add));

        Assert.True(Finish(lost).IsError);
        Assert.Equal(Assert.Single(kept.Children), Assert.Single(spawned));
    }

    /// <summary>
    /// Among the rows are shelf names that climb out of their folder, an absolute path for a raw
    /// file, a catalogue without scenes and a list in place of an object.
    /// </summary>
    [Theory]
    [InlineData("""{"shelves":["../evil"],"items":{},"scenes":{}}""")]
    [InlineData("""{"shelves":[".._.._evil"],"items":{},"scenes":{}}""")]
    [InlineData("""{"shelves":["a"],"items":{"x":{"b":1}},"scenes":{}}""")]
    [InlineData("""{"shelves":[],"items":{},"scenes":{},"raws":[{"n":"/etc/x","p":"x","s":1}]}""")]
    [InlineData("""{"shelves":[],"items":{}}""")]
    [InlineData("[]")]
    public void AnUnsoundCatalogueIsRefusedAndTheOldOneStays(string json)
    {
        Finish(Indexer.Ready());
        File.WriteAllText(DataFolder.PathOf("catalogue"), json);

        Assert.False(Indexer.LoadJson(DataFolder.PathOf("catalogue")));
        Assert.True(Indexer.Contains("Texts/Town/greeting"));
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void ClearingNeverLeavesTheCache()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "An ordinary account may make no links there.");
        DownloadEverything();
        var own = Directory.CreateDirectory(Path.Combine(Folder, "own")).FullName;
        File.WriteAllText(Path.Combine(own, "diary"), "");
        var link = Directory.CreateSymbolicLink(Path.Combine(Indexer.RawsDataPath, "link"), own);

        // Tries an absolute path, a climbing one, a link, the parent and the empty path. None may
        // delete anything, which the empty list of missing files confirms.
        foreach (var path in (string[])[own, "../../../../own", "link", "..", ""])
            Indexer.ClearDlcRawDirectory(path);
        Assert.Empty(Indexer.GetNotExistDownloadInfoList());
        var arriving = Path.Combine(Indexer.RawsDataPath, "half" + Downloader.TempExtension);
        File.WriteAllText(arriving, "");
        Indexer.ClearDownloadCacheAll();

        Assert.Single(Directory.GetFiles(own));
        // The link goes first, because the recursive listing in CachedFiles would follow it and
        // count the diary.
        link.Delete();
        Assert.Contains(arriving, CachedFiles);
        Assert.Equal(2, CachedFiles.Length);
    }

    /// <summary>
    /// 2560 bytes are 2.5 KB, shown as 2KB without decimals, and trailing zeros are dropped. The
    /// minus binds before the shift, so -3 &lt;&lt; 20 is -3 * 1048576.
    /// </summary>
    [Theory]
    [InlineData(0, 2, "0B")]
    [InlineData(1023, 0, "1023B")]
    [InlineData(2560, 0, "2KB")]
    [InlineData(1536, 2, "1.5KB")]
    [InlineData(-3 << 20, 2, "-3MB")]
    public void SizesReadWell(long bytes, int decimals, string text) => Assert.Equal(text, FileEntry.ReadableFormatSize(bytes, decimals));

    void IContentStep.Declare(ContentSet content)
    {
        content.AddAsset("Texts/Town/greeting.txt", Product.Of(greeting), uses: ["Texts/Common/names"]);
        content.AddAsset("Texts/Common/names.txt", Product.Of("names"));
        content.AddAsset("layouts/lamp.lay", Product.Of("Props/Lamp: Down gap=8"), bundle: "Props");
        content.AddAsset("Props/Lamp.entry", Product.Of(new LayoutEntry("layouts/lamp.lay", "Props/Lamp").Write()));
        content.AddRaw("Movies/title.webp", Product.Of(Movie));
        content.AddScrambled("MasterData/basic.bytes", Product.Of("tables"));
    }

    /// <summary>
    /// An empty sequence ends at once, as Version can be read without waiting.
    /// </summary>
    IEnumerator IIndexVersionResolver.Resolve() => Array.Empty<object>().GetEnumerator();

    void IIndexVersionResolver.ResetStart() { }

    static string? Load(string path) => Finish(AssetBundleSpawner.LoadAsync<string>(path)).Result;

    /// <summary>
    /// The index has to be ready first, since the list of missing files comes from it. Waiting for
    /// the cleaning at the end keeps outdated files out of later counts.
    /// </summary>
    static void DownloadEverything()
    {
        Finish(Indexer.Ready());
        Assert.True(Finish(Downloader.Create(Indexer.GetNotExistDownloadInfoList().Select(Indexer.Download))).IsDone);
        RunUntil(() => !Indexer.IsCleaning);
    }

    void Publish() => Assert.Empty(ContentBuilder.Build(Folder, [this]).Errors);

    void Restart()
    {
        RestartClient();
        Indexer.Resolver = this;
    }
}
