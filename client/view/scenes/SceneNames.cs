/*
 * Gathers the names of scenes into one list, built once: the constants, the scheduled title layers
 * and the layer names found in the view registry. Only the registry's names are freed of
 * duplicates and sorted, among themselves; an entry without layer names adds nothing.
 */
namespace Names;

/// <summary>The scenes that code names. Those of the other layers follow from the view registry.</summary>
public static class Scenes
{
    /// <summary>
    /// Each constant's value is its own identifier, so renaming one also changes the scene that is
    /// asked for.
    /// </summary>
    public const string Bootstrap = nameof(Bootstrap);
    public const string Title = nameof(Title);
    public const string Town = nameof(Town);
    public const string Tutorial = nameof(Tutorial);
    public const string Loading = nameof(Loading);
    public const string TitleTopLayer = nameof(TitleTopLayer);
    public const string InfiniteGridScrollTest = nameof(InfiniteGridScrollTest);

    /// <summary>
    /// Must stay above Entries: static initializers run in textual order, and spreading a field
    /// that is still null would throw.
    /// </summary>
    static readonly string[] ScheduledTitleLayers =
    [
        "TitleTop20240701Layer", "TitleTop20240801Layer", "TitleTop2024Collab01Layer", "TitleTop2024Collab02Layer",
        "TitleTop2024Collab03Layer", "TitleTop2024Collab04Layer", "TitleTop2024Collab05Layer", "TitleTop2024Collab06Layer",
        "TitleTop2024Collab07Layer", "TitleTop20250101Layer", "TitleTop20250301Layer", "TitleTop20250401Layer",
        "TitleTop2025Collab01Layer", "TitleTopLimitedTestLayer",
    ];

    /// <summary>Every scene that the game may ask for.</summary>
    public static IReadOnlyList<string> Entries { get; } =
    [
        Bootstrap, Title, Town, Tutorial, TitleTopLayer, .. ScheduledTitleLayers,
        .. Index.Entries.Values.SelectMany(entry => entry.LayerNames ?? []).Distinct().Order(System.StringComparer.Ordinal),
        Loading, InfiniteGridScrollTest,
    ];
}
