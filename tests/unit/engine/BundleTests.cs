/*
 * Packs two layouts and two entries into a temporary bundle file and tests what can be loaded from
 * it while it is open, after it is unloaded and when it is damaged. xUnit makes a new instance for
 * each test case, so the constructor writes a fresh file each time and Dispose deletes it. Finish
 * drives the engine until a job is done.
 */
using System.Text;

namespace Korvane.Tests;

public sealed class BundleTests : EngineTest
{
    readonly string path = Path.GetTempFileName();

    public BundleTests() => File.WriteAllBytes(path, BundleFile.Write("Root/",
    [
        ("layouts/town/parts.lay", Encoding.UTF8.GetBytes("Pair = Box\n  first: Box\n  second: Box\nPrefabs/Pair: Pair")),
        ("layouts/town/home.lay", Encoding.UTF8.GetBytes("use town/parts\nHome: Pair + Spawner prefab=Prefabs/Pair")),
        ("Home.entry", new LayoutEntry("layouts/town/home.lay", "Home").Write()),
        ("Prefabs/Pair.entry", new LayoutEntry("layouts/town/parts.lay", "Prefabs/Pair").Write()),
    ]));

    public override void Dispose()
    {
        File.Delete(path);
        base.Dispose();
    }

    [Fact]
    public void ItsScenesLoadByNameWhileItIsOpen()
    {
        var bundle = Finish(Bundle.OpenAsync(path)).Result!;
        var home = Finish(Scenes.Load("Home")).Result!.Roots[0];
        // destroyLoaded: false leaves what is already loaded usable, so the prefab can still be
        // instantiated below, while a new load by name fails and logs one error.
        bundle.Unload(destroyLoaded: false);

        Assert.Equal(["first", "second"], home.Children.Select(child => child.Name));
        Assert.Equal("Home/Pair", home.Get<Spawner>()!.prefab.Instantiate(home).Path);
        Assert.True(Finish(Scenes.Load("Home")).IsError);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void AnAssetOfAnotherTypeIsNone()
    {
        var bundle = Bundle.Open(path);

        Assert.NotNull(bundle.Load<Template>("root/prefabs/pair.entry"));
        Assert.Null(bundle.Load<Sprite>("Prefabs/Pair"));
        Assert.Null(bundle.Load<Template>(null!));
    }

    [Theory]
    [InlineData(0, 40)]
    [InlineData(1, 0)]
    public void ADamagedOneGivesNothing(int bytesCut, int flippedByte)
    {
        var bytes = File.ReadAllBytes(path)[..^bytesCut];
        // The first case cuts nothing and flips the lowest bit of byte 40, as 1 - 0 = 1. The
        // second drops the last byte and changes no other, as 1 - 1 = 0.
        bytes[flippedByte] ^= (byte)(1 - bytesCut);
        File.WriteAllBytes(path, bytes);

        Assert.True(Finish(Bundle.OpenAsync(path)) is { IsError: true, Result: null });
    }

    static T Finish<T>(T job) where T : Job
    {
        RunUntil(() => job.IsDone);
        return job;
    }

    public sealed class Spawner : Component
    {
        public Template prefab = null!;
    }
}
