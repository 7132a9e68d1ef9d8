/*
 * Drives the template spawner and the engine's object pool by stepping the headless engine by
 * hand. The spawner must spread five requests over frames, and the pool must keep or free the key
 * of a destroyed object by its cache level.
 */
using Pellox.Common;

namespace Korvane.Tests;

public sealed class ObjectServicesTests : ContentTest
{
    [Fact]
    public void SpawnerStartsOneAFrameAndAnswersEveryRequest()
    {
        var (spawner, parent) = (new Node("Owner").Add<TemplateSpawner>(), new Node("Parent"));
        List<Image?> spawned = [];
        var gone = new Node("Gone");
        foreach (var target in new[] { parent, parent, gone, parent, parent })
            spawner.Spawn<Image>("Loading", target, spawned.Add);
        gone.Destroy();
        Headless.Step();
        // One step may add one child at most. The request for the destroyed node is still
        // answered, so five callbacks leave four children.
        Assert.InRange(parent.Children.Count, 0, 1);
        RunUntil(() => spawned.Count == 5);
        Assert.Equal(4, parent.Children.Count);
    }

    [Theory]
    [InlineData(CacheLevel.Weak, true, true)]
    [InlineData(CacheLevel.Strong, false, true)]
    [InlineData(CacheLevel.Permanent, false, false)]
    public void PoolFreesTheKeyOfADeadObjectByItsLevel(CacheLevel level, bool isFreedInTime, bool isFreedByScene)
    {
        var (pool, first, second) = (ComponentLocator.Get<EngineObjectsPool>(), new Node("First"), new Node("Second"));
        pool.Add("time", first, level);
        pool.Add("scene", first, level);
        Assert.Same(first, pool.Get<Node>("time"));
        first.Destroy();
        Assert.True(pool.Get<Node>("time") is null && !pool.Add("time", second));

        // A dead object's key stays taken until it is freed: running on frees the weak one, the
        // strong removal also the strong, and neither the permanent.
        Headless.Run(21);
        Assert.Equal(isFreedInTime, pool.Add("time", second));
        pool.RemoveCache(isStrongRemove: true);
        Assert.Equal(isFreedByScene, pool.Add("scene", second));
    }
}
