using System.IO.Enumeration;

namespace Korvane.Services;

/// <summary>The faults that are switched on. Of those that fit a request, the one added first applies.</summary>
public sealed class FaultSwitches
{
    readonly Lock gate = new();
    readonly List<Fault> faults = [];

    public void Add(Fault fault)
    {
        lock (gate)
            faults.Add(fault);
    }

    /// <inheritdoc cref="Fault.Parse"/>
    public void Add(string fault) => Add(Fault.Parse(fault));

    public void Clear()
    {
        lock (gate)
            faults.Clear();
    }

    internal Fault? Take(string path)
    {
        lock (gate)
        {
            var index = faults.FindIndex(fault => fault.Calls is null or > 0 && FileSystemName.MatchesSimpleExpression(fault.Route, path));
            return index < 0 ? null : faults[index] = faults[index] with { Calls = faults[index].Calls - 1 };
        }
    }
}
