namespace Pellox.Timelines;

/// <summary>Lets the particles on and below its object be born, or not. What flies runs out.</summary>
public sealed class EmissionSwitch : Component
{
    [Below] public List<Particles> particles = [];

    public bool IsEnabled { get; private set; }

    public void SetEnabled(bool isEnabled)
    {
        IsEnabled = isEnabled;
        foreach (var system in particles)
            system.IsEmissionEnabled = isEnabled;
    }
}
