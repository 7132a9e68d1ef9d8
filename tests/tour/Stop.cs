using System.Reflection;

namespace Korvane.Tour;

/// <summary>Marks a static method that takes a <see cref="GameSession"/> as a stop of the tour. Name it after its view.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class StopAttribute : Attribute;

/// <summary>One walk through a part of the game, in a session of its own.</summary>
public sealed class Stop(MethodInfo method)
{
    public static IReadOnlyList<Stop> All { get; } =
    [
        .. typeof(Stop).Assembly.GetTypes().OrderBy(type => type.Name).SelectMany(type => type.GetMethods())
            .Where(method => method.IsDefined(typeof(StopAttribute))).Select(method => new Stop(method)),
    ];

    public string Name => method.Name;

    /// <summary>The name of its class, without "Stops".</summary>
    public string Feature => method.DeclaringType!.Name.Replace("Stops", "");

    /// <summary>Tells it from a stop of the same name in another feature.</summary>
    public string Id => $"{Feature}.{Name}";

    public static Stop Find(string id) => All.Single(stop => stop.Id == id);

    public void Walk(GameSession game) => method.CreateDelegate<Action<GameSession>>()(game);
}
