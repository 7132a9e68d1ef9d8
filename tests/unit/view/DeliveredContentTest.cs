/*
 * Prepares tests that load built content from the local test server: the constructor builds the
 * content, installs this object as the index resolver and only then loads the Loading scene, so
 * derived tests start with that scene in place.
 */
using Korvane.Tour;
using Pellox.AppConfigurations;
using Pellox.Common;
using Thandry.Services.Assets;
using Environment = Pellox.AppConfigurations.Environment;

namespace Korvane.Tests;

/// <summary>The real layouts, delivered by the real content server, with nothing but the framework driving them.</summary>
public abstract class DeliveredContentTest : ServicesTest, IIndexVersionResolver
{
    protected DeliveredContentTest()
    {
        BuiltContent.Ensure();
        BuiltContent.Speak("en");
        Environment.Current = new(EnvironmentType.Production);
        Indexer.Resolver = this;
        Finish(Scenes.Load("Loading"));
    }

    public string Version => BuiltContent.Ensure().Version;
    public string HostingURL => Services.Url + "/";

    protected override string ContentFolder => BuiltContent.ServerFolder;

    protected static ViewDirector Director => ViewDirector.Current;
    protected static TaskQueue Queue => TaskQueue.Current;
    protected static bool IsBlocked => ComponentLocator.Get<TapBlocker>().IsBlocking;

    /// <summary>
    /// Has nothing to wait for, because Version and HostingURL can be read at once; the empty
    /// enumerator ends immediately.
    /// </summary>
    public IEnumerator Resolve() => Array.Empty<object>().GetEnumerator();

    public void ResetStart() { }
}
