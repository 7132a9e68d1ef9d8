namespace Thandry.Services.View;

/// <summary>Where layer scenes come from. This one takes them straight from the engine.</summary>
public class LayerLoader
{
    public virtual bool Exists(string name) => true;

    public virtual void Load(LayerRequest request) => request.LoadScene();
}
