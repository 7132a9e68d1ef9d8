/*
 * Finds by reflection which hooks a component class overrides and caches the answer by type; the
 * Component constructor fetches it, and ComponentSchedule lists by it.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Korvane.Engine;

/// <summary>Which per-frame hooks a class overrides, so that the others cost nothing.</summary>
sealed record ComponentTraits(bool Starts, bool Updates, bool LateUpdates, bool CreatedAtLoad)
{
    static readonly ConcurrentDictionary<Type, ComponentTraits> Known = new();

    public static ComponentTraits Of(Type type) => Known.GetOrAdd(type, static type => new ComponentTraits(
        Overrides(type, Hook.Start),
        Overrides(type, Hook.Update),
        Overrides(type, Hook.LateUpdate),
        type.IsDefined(typeof(CreatedAtLoadAttribute), inherit: true)));

    /// <summary>
    /// An override anywhere below Component changes the declaring type. TextField overrides none of
    /// the three, so it is never queued to start or update.
    /// </summary>
    static bool Overrides(Type type, Hook hook) =>
        type.GetMethod($"On{hook}", BindingFlags.Instance | BindingFlags.NonPublic, [])?.DeclaringType != typeof(Component);
}
