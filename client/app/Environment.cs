namespace Pellox.AppConfigurations;

public enum EnvironmentType
{
    None, Local, DevelopDefault, Develop, Feature1, Feature2, Feature3, Feature4, Feature5, Feature6, Feature7, Staging, Review, Production,
}

/// <summary>One set of servers that the client can talk to.</summary>
public readonly record struct Environment(EnvironmentType EnvType)
{
    static Environment() => MainLoop.Resetting += () => Current = default;

    /// <summary>Empty until the start-up has chosen one.</summary>
    public static Environment Current { get; set; }

    public bool Initialized { get; } = true;
    public string Name => Initialized ? EnvType.ToString().ToLowerInvariant() : "";

    /// <summary>The suffix that keeps its stored settings apart from those of the others.</summary>
    public string ShortName { get => field ?? ""; init; }
}
