using System.Text;
using Korvane.Engine.Compiling;

namespace Korvane.Engine;

/// <summary>The asset that stands for a scene, a template or data: it says in which layout file that is written.</summary>
public sealed record LayoutEntry(string File, string Name)
{
    public byte[] Write() => Encoding.UTF8.GetBytes($"{File}\n{Name}");

    internal static LayoutEntry Read(byte[] bytes) => Encoding.UTF8.GetString(bytes).Split('\n') is [var file, var name]
        ? new LayoutEntry(file, name)
        : throw new InvalidDataException("A layout entry is damaged.");

    internal object Open(AssetStore store) =>
        (store.Load<LayoutFile>(File) ?? throw new FileNotFoundException($"There is no {File} for {Name}.")).Open(Name);
}
