namespace Pellox.Common;

/// <summary>A component with a material of its own. When it goes, the graphics that wore the material are drawn plain again.</summary>
public abstract class MaterialEffect(string effectName) : Component
{
    protected Material Material { get; } = new(effectName);

    protected override void OnDestroyed() => Material.Destroy();
}
