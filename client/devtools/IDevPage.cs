using System.Text;

namespace Pellox.Development;

/// <summary>One page of the <see cref="DevOverlay"/>. It only looks, and creates nothing.</summary>
public interface IDevPage
{
    string Title { get; }

    void Write(StringBuilder text);
}
