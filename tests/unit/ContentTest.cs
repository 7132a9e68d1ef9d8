using Korvane.Tour;

namespace Korvane.Tests;

/// <summary>An empty world with the content built: theme, pictures and English texts are at hand.</summary>
public abstract class ContentTest : EngineTest
{
    protected ContentTest()
    {
        BuiltContent.Ensure();
        BuiltContent.Speak("en");
    }
}
