using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Hearth;

/// <summary>One copy of a tree in the making: first all objects and components, then what they hold. Collections are in TreeCopy.Collections.cs.</summary>
sealed partial class TreeCopy
{
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);
    readonly List<(Component From, Component To)> components = [];

    internal SceneObject Make(SceneObject template, SceneObject? parent)
    {
        SceneObject copy = Plant(template, parent, active: false);
        foreach ((Component from, Component to) in components)
        {
            FitOut(from, to, CopiedType.Of(from.GetType()).Untouched, withEvents: !from.HasWoken);
            to.Enabled = from.Enabled;
        }

        return copy;
    }

    SceneObject Plant(SceneObject from, SceneObject? parent, bool active)
    {
        var to = new SceneObject(from.Name, parent, active)
        {
            LocalPosition = from.LocalPosition,
            LocalRotation = from.LocalRotation,
            LocalScale = from.LocalScale,
            Layer = from.Layer,
        };
        copies[from] = to;
        foreach (Component component in from.Components)
        {
            var twin = (Component)Activator.CreateInstance(component.GetType())!;
            to.Adopt(twin);
            copies[component] = twin;
            components.Add((component, twin));
        }

        foreach (SceneObject child in from.Children)
            Plant(child, to, child.Active);
        return to;
    }

    /// <summary>
    /// Hands over what an object holds. Things it made itself are filled, not replaced; <paramref name="untouched"/>
    /// shows which these are. Whoever woke has subscribed to events by himself, and so will his copy.
    /// </summary>
    void FitOut(object from, object to, object untouched, bool withEvents)
    {
        foreach (FieldInfo field in CopiedType.Of(from.GetType()).Fields)
        {
            object? value = field.GetValue(from);
            if (value is Delegate && !withEvents)
                continue;
            object? own = field.GetValue(to);
            object? untouchedOwn = field.GetValue(untouched);
            if (IsItsOwn(value, own, untouchedOwn) && !copies.ContainsKey(value!))
            {
                copies[value!] = own!;
                FitOut(value!, own!, untouchedOwn!, withEvents);
            }
            else
            {
                field.SetValue(to, Translate(value));
            }
        }
    }

    static bool IsItsOwn(object? value, object? own, object? untouchedOwn)
    {
        if (value is null or string or ValueType or Delegate or SceneObject or Component || own == null || untouchedOwn == null)
            return false;
        Type type = value.GetType();
        return !CopiedType.Of(type).IsCollection && type == own.GetType() && type == untouchedOwn.GetType() && own != untouchedOwn;
    }

    /// <summary>
    /// The value as the copy holds it. Collections become new ones, so that the two don't share a list; other things
    /// only if they lead into the tree.
    /// </summary>
    object? Translate(object? value)
    {
        if (value is null or SceneObject or Component)
            return value != null && copies.TryGetValue(value, out object? twin) ? twin : value;
        if (copies.TryGetValue(value, out object? copy))
            return copy;
        var type = CopiedType.Of(value.GetType());
        if (value is Delegate callback)
            return Rebind(callback);
        if (type.IsCollection)
            return copies[value] = CopyCollection((IEnumerable)value, type);
        return type.IsPlain || !LeadsIntoTree(value, []) ? value : CopyFields(value, type);
    }

    object CopyFields(object value, CopiedType type)
    {
        object copy = value is ValueType ? RuntimeHelpers.GetObjectValue(value) : RuntimeHelpers.GetUninitializedObject(value.GetType());
        if (value is not ValueType)
            copies[value] = copy;
        foreach (FieldInfo field in type.Fields)
            field.SetValue(copy, Translate(field.GetValue(value)));
        return copy;
    }

    /// <summary>The same callbacks, called on the copy where they were called on the template.</summary>
    Delegate? Rebind(Delegate callback)
    {
        Delegate? rebound = null;
        foreach (Delegate single in callback.GetInvocationList())
        {
            object? target = Translate(single.Target);
            rebound = Delegate.Combine(rebound, target == single.Target ? single : Delegate.CreateDelegate(single.GetType(), target, single.Method));
        }

        return rebound;
    }

    bool LeadsIntoTree(object? value, HashSet<object> seen)
    {
        if (value is null or SceneObject or Component)
            return value != null && copies.ContainsKey(value);
        var type = CopiedType.Of(value.GetType());
        if (type.IsPlain || !seen.Add(value))
            return false;
        return value switch
        {
            Delegate callback => callback.GetInvocationList().Any(single => LeadsIntoTree(single.Target, seen)),
            IEnumerable items when type.IsCollection => items.Cast<object?>().Any(item => LeadsIntoTree(item, seen)),
            _ => type.Fields.Any(field => LeadsIntoTree(field.GetValue(value), seen)),
        };
    }
}
