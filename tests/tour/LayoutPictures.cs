/*
 * Checks layout templates and paints each named one by itself over the same backdrop, one PNG per
 * language. Draw gathers mistakes from the check, the loading and the error log in one list,
 * prints them without repeats, and succeeds only if that list is still empty at the end. Empty
 * names mean that nothing is painted and only the check runs.
 */
namespace Korvane.Tour;

/// <summary>Draws layouts by themselves: without the game's code, with their samples and prototypes shown.</summary>
public static class LayoutPictures
{
    const float SettlingSeconds = 2;

    /// <summary>Checks and draws the named layouts as NAME.LANGUAGE.png, or only checks all. False if anything is wrong.</summary>
    public static bool Draw(IReadOnlyCollection<string> names, IEnumerable<string> languages, string folder)
    {
        MainLoop.Start();
        List<string> problems = [];
        // Stays subscribed while the pictures are painted, so an error logged during a preview
        // also makes the answer false.
        Log.Written += entry => problems.AddRange(entry.Level == LogLevel.Error ? [entry.ToString()] : []);
        BuiltContent.OpenLayouts();
        problems.AddRange(BuiltContent.CheckLayouts(names));

        Texts.ShowsSamples = true;
        foreach (var name in names)
        {
            if (Find(name, problems) is not { } template)
                continue;
            // Only the last part of the name goes into the file name: "Town/Shop" in "en" becomes
            // Shop.en.png.
            foreach (var language in languages)
                Save(template, language, Path.Combine(folder, $"{Path.GetFileName(name)}.{language}.png"));
        }
        foreach (var problem in problems.Distinct())
            Console.Error.WriteLine(problem);
        return problems.Count == 0;
    }

    static Template? Find(string name, List<string> problems)
    {
        try
        {
            if (Assets.Load<Template>(name) is { } template)
                return template;
            problems.Add($"There is no layout {name}.");
        }
        catch (LayoutException exception)
        {
            problems.AddRange(exception.Mistakes);
        }
        return null;
    }

    static void Save(Template template, string language, string path)
    {
        // The language has to be set before the preview is built from the template.
        BuiltContent.Speak(language);
        var stage = Layouts.Parse("Box + Canvas\n  Image Built-in/Places/quay 1334x750").Instantiate();
        template.BuildPreview().SetParent(stage);
        Headless.Run(SettlingSeconds);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, Renderer.ToPng());
        Console.WriteLine(path);
        // Takes the stage away at once, or it would still stand there when the next picture is
        // painted.
        stage.DestroyNow();
    }
}
