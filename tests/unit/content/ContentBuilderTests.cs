/*
 * Builds small sets of content into a temporary folder and reads the results back as the client
 * would. Build wraps a test's declarations in a single step and runs the real builder; repeated
 * builds within a test share the folder, which is how reuse shows. The tests cover what is made
 * again, the index with its bundles and scrambled files, the wording of errors, and the life of
 * folders for other days.
 */
using Korvane.Content;
using Thandry.Services.Assets;

namespace Korvane.Tests;

public sealed class ContentBuilderTests : EngineTest
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each gets an empty folder, which Dispose
    /// deletes with its contents.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("korvane-content").FullName;

    public override void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void OnlyWhatChangedIsMadeAgainAndTheVersionFollowsTheContent()
    {
        List<string> made = [];
        // The maker notes its text only when it really runs, and the text also serves as the key
        // that tells whether a product changed. The lock lets makers run on several threads.
        Product Make(string text) => Product.From(() => { lock (made) made.Add(text); return [1]; }, text);
        BuildResult BuildWith(string second) => Build(content =>
        {
            content.AddBuiltIn("Built-in/Note.txt", Make("note"));
            content.AddAsset("First/a.txt", Make("first"));
            content.AddAsset("Second/b.txt", Make(second));
        });

        var first = BuildWith("old");
        made.Clear();
        var same = BuildWith("old");
        var changed = BuildWith("new");

        Assert.Equal((first.Version, 0), (same.Version, same.Written));
        Assert.NotEqual(first.Version, changed.Version);
        // The list was cleared after the first build, so across two further builds only the
        // changed piece was made.
        Assert.Equal(["new"], made);
        // Three different bundles were built in all; the outdated one of Second must be gone.
        Assert.Equal(2, Directory.GetFiles(Served(ContentNames.BundlePrefix)).Length);
    }

    [Fact]
    public void TheClientReadsTheCatalogueAndItsFiles()
    {
        var result = Build(content =>
        {
            // The uses are written without extension and in another case than the declared names,
            // and Built-in/Other is not declared at all. Art/Wood points back to Town/Sign, so the
            // dependencies form a circle.
            content.AddAsset("Town/Sign.txt", Product.Of("sign"), uses: ["art/wood", "Built-in/Other"]);
            content.AddAsset("Art/Wood.txt", Product.Of("wood"), uses: ["Grain/Fine", "Town/Sign"]);
            content.AddAsset("Grain/Fine.txt", Product.Of("fine"));
            content.AddScrambled("Terms/en.txt", Product.Of("terms"));
            content.AddAsset("Broken/x.txt", Product.From(() => throw new InvalidDataException("no paint"), "broken"));
        });

        // A maker that throws costs only its own piece: the build goes on, and the piece stays out
        // of the index.
        Assert.Equal(["Broken/x.txt: no paint"], result.Errors);
        Assert.True(Indexer.LoadJson(Served(ContentNames.IndexPrefix + result.Version)));
        Assert.False(Indexer.Contains("Broken/x", isScene: false));
        var bundles = Indexer.GetDependencies("Town/Sign", isScene: false);
        // The asset's own bundle comes first, then the indirect ones, each once despite the
        // circle. Bundle names begin with the folder in lower case.
        Assert.Equal(["town", "art", "grain"], bundles.Select(name => name.Split('_')[0]));

        var bundle = Bundle.Open(Served(ContentNames.BundlePrefix + bundles[0]));
        Assert.Equal(["assets/app/resources/dlcassets/town/sign.txt"], bundle.Names);
        Assert.Equal("sign", bundle.Load<string>("Town/Sign"));

        var terms = Indexer.GetScrambledAssetEntry("Terms/en.txt")!;
        var bytes = File.ReadAllBytes(Served(ContentNames.ScrambledAssetPrefix + terms.Name));
        // Scrambling keeps the length, so the recorded original size must match the file on disk.
        Assert.Equal(terms.OriginalSize, bytes.Length);
        Assert.Equal("terms"u8.ToArray(), new Cryption().Decrypt(bytes));
    }

    [Fact]
    public void AMistakeThatSpoilsSeveralPiecesIsToldOnce()
    {
        var result = Build(content =>
        {
            foreach (var name in (string[])["b", "a", "c"])
                content.AddAsset($"Tables/{name}.txt", Product.From(() => throw new InvalidDataException("lamps.csv, line 3"), name));
        });
        // Equal messages are folded into one line under the first name in sorted order, a,
        // although b was declared first.
        Assert.Equal(["Tables/a.txt and 2 more: lamps.csv, line 3"], result.Errors);
    }

    [Fact]
    public void AnotherDaysContentGoesOnceNobodyPlaysIt()
    {
        var (usual, tomorrow) = (Path.Combine(folder, "content"), ContentBuilder.Today.AddDays(1));
        using var today = new ContentFolder(ContentBuilder.Today, usual);
        // Two holders of the same other day share one folder, while today's content uses the usual
        // path itself.
        var (one, other) = (new ContentFolder(tomorrow, usual), new ContentFolder(tomorrow, usual));
        Assert.Equal((usual, other.Path), (today.Path, one.Path));

        one.Dispose();
        new ContentFolder(ContentBuilder.Today, usual).Dispose();
        // One holder is left, so opening today's content in between must not clear the folder
        // away.
        Assert.True(Directory.Exists(other.Path));
        other.Dispose();
        new ContentFolder(ContentBuilder.Today, usual).Dispose();
        // With the last holder gone, the next use of today's content removes the other day's
        // folder and leaves only the usual one.
        Assert.Equal([usual], Directory.GetDirectories(folder));
    }

    string Served(string path) => Path.Combine(folder, "server", path);

    BuildResult Build(Action<ContentSet> declare) => ContentBuilder.Build(folder, [new Step(declare)]);

    sealed class Step(Action<ContentSet> declare) : IContentStep
    {
        public void Declare(ContentSet content) => declare(content);
    }
}
