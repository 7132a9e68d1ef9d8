using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Korvane.Services;

/// <summary>How all that is saved is written.</summary>
static class SavedJson
{
    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { DropDerivedValues } },
    };

    // The client's records may be saved too, but their properties reach into the client.
    static void DropDerivedValues(JsonTypeInfo type)
    {
        for (var i = type.Properties.Count - 1; i >= 0; i--)
        {
            if (type.Properties[i].AttributeProvider is PropertyInfo property
                && (!property.CanWrite || property.DeclaringType!.Assembly == typeof(IRequest).Assembly))
                type.Properties.RemoveAt(i);
        }
    }
}
